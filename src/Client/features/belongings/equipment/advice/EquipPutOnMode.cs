namespace com.game.module.Equipment;

/// <summary>Decides what to say about a new piece: have it appraised, put it on, or nothing.</summary>
public sealed partial class EquipPutOnMode : BaseMode<EquipPutOnMode>
{
    /// <summary>Seconds until the piece that is shown is put on by itself.</summary>
    public const int AutoEquipTime = 3;

    private const int Missing = -3, OtherPlace = -2, Better = 1;

    /// <summary>What waits to be put on, one piece for each place at most. The last one is shown.</summary>
    public readonly List<PGoods> tipsEquipList = [];

    private Timer? autoEquip;

    public void CheckBetterEquip(PGoods pgoods)
    {
        if (VoUtils.GetEquiptVo(pgoods) is not { } row || row.lvl > Me.Level || row.job != Me.job) return;
        if (IdentifyPGoods.CanAndNotIdentify(pgoods) || pgoods.durability == 0) return;
        if (tipsEquipList.Find(queued => ABetterThanB(pgoods, queued) is not (Missing or OtherPlace)) is { } rival)
        {
            if (ABetterThanB(pgoods, rival) != Better) return;
            tipsEquipList.Remove(rival);
        }
        else if (!GoodsConst.CompareOnBodyEquipt(pgoods)) return;
        AddBetterEquip(pgoods);
    }

    /// <summary>1, 0 or -1, with both valued in the player's own place for them; -2 for different places, -3 when one is missing.</summary>
    public int ABetterThanB(PGoods? a, PGoods? b)
    {
        if (a == null || b == null || VoUtils.GetEquiptVo(a) is not { } first || VoUtils.GetEquiptVo(b) is not { } second) return Missing;
        if (first.pos != second.pos) return OtherPlace;
        var place = RoleMode.Instance.GetEquipPos((byte)first.pos);
        return GoodsConst.CalcEquipFightPoint(a, place, Me.Level).CompareTo(GoodsConst.CalcEquipFightPoint(b, place, Me.Level));
    }

    /// <summary>The offer waits while a lucky draw is being played, for whichever window shows the prizes.</summary>
    public void AddBetterEquip(PGoods pgoods)
    {
        tipsEquipList.Add(pgoods);
        if (LuckDrawView.Existing is not { IsOpened: true } || LuckDrawMode.Instance.IsJumpAnima) Offer();
        else LuckDrawTipsView.Instance.closeCallback = HunXiaRewardView.Instance.closeCallback = OfferIfAny;
        DelayAutoEquip();
    }

    /// <summary>The player is being asked about this piece, or will be when its card has its turn.</summary>
    public bool IsOffered(uint id) => tipsEquipList.Exists(offered => offered.id == id) || EquipIdentifyView.Existing?.tipsEquip?.id == id;

    /// <returns>Whether appraisal is being offered for it now.</returns>
    public bool CheckEquipIdentify(PGoods pgoods)
    {
        if (!IdentifyPGoods.CanAndNotIdentify(pgoods) || !VoUtils.IsJobCanEquip(pgoods)) return false;
        if (!OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_IDENTIFY, isShowTips: false)) return false;
        if (EquipIdentifyView.Existing is { IsOpened: true } || EquipIdentifyView.defultCkbValue) return false;
        EquipIdentifyView.Instance.OpenView(pgoods);
        return true;
    }

    public void DelayAutoEquip() => Timers.Replace(ref autoEquip, AutoEquipTime, EquipPutOn);

    public void RemoveAutoEquip() => autoEquip?.Cancel();

    /// <summary>Nothing of what waits is put on.</summary>
    public void DropOffers()
    {
        tipsEquipList.Clear();
        RemoveAutoEquip();
    }

    /// <summary>Puts on the piece that is shown, and offers the next.</summary>
    public void EquipPutOn()
    {
        StatisLog.SendNewbieStep(StatisLog.S_10180);
        if (tipsEquipList is not [.., var piece] || EquipPutOnView.Existing is not { IsOpened: true })
        {
            EquipPutOnView.Existing?.CloseView();
            return;
        }
        GoodsMode.Instance.equipIdList.Remove(piece.id);
        Equip1Control.Instance.requestTakeOnEquip(piece.id, GoodsMode.EQUIP_BAG_REPOS, Me.EquipSet);
        tipsEquipList.Remove(piece);
        Offer();
    }

    private static void Offer() => EquipPutOnView.Instance.OpenView();

    private void OfferIfAny()
    {
        if (tipsEquipList is not []) Offer();
    }
}
