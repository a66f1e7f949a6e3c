namespace com.game.module.BossBook;

/// <summary>How many of a page's levels have been collected.</summary>
public sealed class BossBookVO(SysBossCardTypeVo vo, uint total)
{
    public SysBossCardTypeVo vo { get; } = vo;
    public uint total { get; } = total;
    public uint cur { get; set; }
}

/// <summary>The book of bosses: a card for each, raised with its fragments.</summary>
public sealed partial class BossBookMode : BaseMode<BossBookMode>
{
    public const int UPDATE_INFO = 1, UPDATE_UPLVL = 2, UPDATE_SLI = 3;

    private const float SecondsToSettle = 0.2f;

    private static readonly string[] ColorKeys =
        ["BossBookMode_100", "BossBookMode_200", "BossBookMode_300", "BossBookMode_400", "BossBookMode_500", "BossBookMode_600"];

    private Dictionary<uint, BossBookVO>? dic;
    private bool readyUpdateLv;

    /// <summary>The pages.</summary>
    public List<SysBossCardTypeVo> list { get; } = BaseDataMgr.instance.GetDataListByType<SysBossCardTypeVo>();
    public List<SysBossCardTypeVo> Newlist => list;

    /// <summary>The cards that the player has begun; none until the server has told.</summary>
    public List<PBossHandbook>? ListBossBooks
    {
        get;
        set
        {
            field = value;
            nowBossBooks = value;
            UpdateProgress();
        }
    }

    /// <summary>The cards of the server's last message.</summary>
    public List<PBossHandbook>? nowBossBooks { get; private set; }

    /// <summary>Some card has a whole level's fragments in the bag.</summary>
    public bool ShowMainTips { get; private set; }

    public override bool ShowTips => MeVo.instance.Level >= OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_BOSSBOOK) && ShowRedPointNew();

    public IEnumerable<uint> AllCards => list.SelectMany(static page => page.boss_card);

    [At(FirstEntry.BossBook)]
    public void request87_1() => Send(Module_87.write_87_1());

    public void request87_2(uint id) => Send(Module_87.write_87_2(id));

    public uint GetBookLvlById(uint id) => RecordOf(id)?.lvl ?? 0;

    public uint getListBooksItem(SysBossCard card) => GetBookLvlById(card.id);

    public int GetMaxLevel(SysBossCard card) => card.number.Length;

    public bool IsMaxLevel(SysBossCard card) => getListBooksItem(card) >= GetMaxLevel(card);

    /// <summary>A single fragment is enough to ask: the server keeps what does not make a level yet.</summary>
    public bool IsFullToUp(uint id) => Card(id) is { } card && !IsMaxLevel(card) && InBag(card) > 0;

    public bool ShowBossBookItem(int index) => Array.Exists(list[index].boss_card, IsFullToUp);

    public bool ShowRedPointNew() => ListBossBooks != null && AllCards.Any(IsFullToUp);

    public bool ShowRedPoint() => ListBossBooks?.Exists(record => IsFullToUp(record.id)) == true;

    public BossBookVO? GetBossBookVOById(uint id) => dic?.GetValueOrDefault(id);

    /// <summary>The levels collected, and all that there are.</summary>
    public uint[] GetTotalProgress() => dic == null ? [0, 0] : [(uint)dic.Values.Sum(static page => page.cur), (uint)dic.Values.Sum(static page => page.total)];

    public string GetStringByColor(int color) => Word(ColorKeys[color - 1]);

    public void UpdateHhhd() => ShowMainTips = getIsShowMainHhhd();

    public bool getIsShowMainHhhd() => AllCards.Any(id => Card(id) is { } card && !IsMaxLevel(card) && InBag(card) >= card.number[getListBooksItem(card)]);

    public void OnBossBookLvUp(BossHandbookUpgradeMsg_87_2 message)
    {
        nowBossBooks = message.list;
        if (ListBossBooks == null) return;
        foreach (var raised in message.list)
        {
            if (RecordOf(raised.id) is { } known)
            {
                known.lvl = raised.lvl;
                known.num = raised.num;
            }
            else ListBossBooks.Add(raised);
        }
        UpdateProgress();
        DataUpdate(UPDATE_SLI);
        DataUpdate(UPDATE_UPLVL);
        DelayUpdateLv();
    }

    public void UpdateProgress()
    {
        dic ??= list.ToDictionary(static page => page.id, static page => new BossBookVO(page, (uint)page.boss_card.Sum(static id => Card(id)?.number.Length ?? 0)));
        foreach (var page in dic.Values) page.cur = (uint)page.vo.boss_card.Sum(id => GetBookLvlById(id));
    }

    internal static SysBossCard? Card(uint id) => BaseDataMgr.instance.GetDataById<SysBossCard>(id);

    internal static int InBag(SysBossCard card) => GoodsMode.Instance.getGoodsCountInBag(card.fragment);

    private PBossHandbook? RecordOf(uint id) => ListBossBooks?.Find(record => record.id == id);

    /// <summary>One more refresh after a burst of answers, when the bag has been told too.</summary>
    private void DelayUpdateLv()
    {
        if (readyUpdateLv) return;
        readyUpdateLv = true;
        Timers.After(SecondsToSettle, () =>
        {
            UpdateHhhd();
            DataUpdate(UPDATE_UPLVL);
            readyUpdateLv = false;
        });
    }
}
