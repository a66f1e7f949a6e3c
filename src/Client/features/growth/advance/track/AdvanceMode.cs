namespace com.game.module.Advance;

/// <summary>What the mode of every track does: it knows its stages and what is worn, and sums up what the track gives.</summary>
public abstract partial class AdvanceMode<T> : ReminderMode<T>, IAdvanceTrack where T : AdvanceMode<T>, new()
{
    public abstract TrackTraits Traits { get; }
    public abstract TrackCodes Codes { get; }
    public abstract TrackRequests Requests { get; }
    public abstract int LastStage { get; }

    /// <summary>What the last record says; none before the first.</summary>
    protected abstract TrackState? Record { get; }

    /// <summary>The last replies to a pill.</summary>
    protected TrackTalent? LastTalent { get; private set; }
    protected TrackGrowth? LastGrowth { get; private set; }

    public uint? TalentReply => LastTalent?.talent;
    public uint? GrowthReply => LastGrowth?.grow;
    public virtual TrackState Now => Record ?? TrackState.None;
    public virtual bool HasRisen => false;
    public uint Stage => (uint)Now.Stage;
    public List<PGoods> Worn { get; } = [];

    public virtual uint Power => GoodsConst.CalcFightPoint(AllAttr(), VoUtils.getAttType(MeVo.instance.job), MeVo.instance.Level);

    public abstract TrackStage? StageAt(int level);
    public abstract void OpenPanel();

    /// <summary>A track that has not begun promises its first star.</summary>
    public virtual Dictionary<PropertyConst, int> AllAttr()
    {
        var now = Now.Stage == 0 ? TrackState.First : Now;
        return StageAt(now.Stage) is { } stage ? TrackSum.Total(stage, now, Worn.SelectMany(AttributesOf)) : [];
    }

    public List<PGoods> Candidates(byte pos) => GoodsMode.Instance.GetEquipListByTypePos(Traits.Equipment, pos);
    public void PutOn(uint id) => Requests.PutOn?.Invoke(id);
    public void TakeOff(uint id) => Requests.TakeOff?.Invoke(id);
    public virtual double getAtt(PGoods goods) => TrackPiece.Worth(goods);

    public void TakeTalent(TrackTalent reply)
    {
        LastTalent = reply;
        DataUpdate(Codes.Talent);
    }

    public void TakeGrowth(TrackGrowth reply)
    {
        LastGrowth = reply;
        DataUpdate(Codes.Growth);
    }

    public void UpdateEquipInfo(List<PGoods> goodsInfo)
    {
        foreach (var piece in goodsInfo)
        {
            var place = Worn.FindIndex(worn => worn.pos == piece.pos);
            if (place < 0) Worn.Add(piece);
            else Worn[place] = piece;
        }
        DataUpdate(Codes.Worn);
    }

    public void RemoveEquipInfo(List<uint> goodsId)
    {
        Worn.RemoveAll(worn => goodsId.Contains(worn.id));
        DataUpdate(Codes.Worn);
    }

    /// <summary>For <see cref="Moment.Ready"/>: what is worn lies in this location.</summary>
    protected static void Keep(FeatureStore store) =>
        FeatureStores.Keep(store, static list => Instance.UpdateEquipInfo(list), static ids => Instance.RemoveEquipInfo(ids));

    /// <summary>Beginning a track is no such occasion, and nor is the first record after signing in.</summary>
    protected static bool IsNewStage(int? before, int now) => before != null && before != now && now >= 2;

    protected static TRow? Row<TRow>(int level) where TRow : class => BaseDataMgr.instance.Find<TRow>((uint)level);

    protected virtual IEnumerable<KeyValuePair<PropertyConst, int>> AttributesOf(PGoods worn) => GoodsConst.GetAdvanceEquipProperty(worn.goodsId, worn.star);

    /// <summary>One list for each star.</summary>
    protected List<PKeyValue[]> PairsOf(uint level) =>
        [.. (StageAt((int)level)?.Stars ?? []).Select(static star => Array.ConvertAll(star, static pair => new PKeyValue { key = pair[0], val = pair[1] }))];
}
