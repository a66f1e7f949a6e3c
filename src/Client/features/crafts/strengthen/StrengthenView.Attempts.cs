namespace com.game.module.Strengthen;

// Asking: once, ten times, or again at every reply until something runs out.
public sealed partial class StrengthenView
{
    private const byte Many = 10, VipForAutomatic = 3;
    private const string BuyingStones = "stren_Item";

    private bool isAuto
    {
        get;
        set
        {
            field = value;
            btnAuto.Object.SetActive(!value);
            btnStop.Object.SetActive(value);
        }
    }

    /// <summary>The piece that is worn allows no more.</summary>
    private bool IsAtLimit => chosen is var (worn, place) && Mode.isCurStrenMax(place.stren, VoUtils.GetEquiptVo(worn)?.max_stren ?? 0);

    private void onBtnAuto()
    {
        if (IsAtLimit) Say("StrengthenView_1600");
        else if (Me.vip < VipForAutomatic) Say("StrengthenView_1100");
        else
        {
            isAuto = true;
            doEquipStren(Many);
        }
    }

    private void doEquipStren(byte n)
    {
        if (IsAtLimit)
        {
            isAuto = false;
            Say("StrengthenView_1600");
            return;
        }
        IsGuideClose = false;
        if (chosen is not var (worn, place) || !CanPay(worn, place)) isAuto = false;
        else if (Mode.HasStones(worn, place)) Send(place, n);
        else MallMode.Instance.ShowAutoBuyView(Mode.getUseId(place.stren), BuyingStones, true, () => Send(place, n), () => isAuto = false);
    }

    private void onCerClicked_10()
    {
        if (chosen is not var (worn, place)) return;
        if (IsAtLimit) Say("StrengthenView_1600");
        else if (Mode.AutoBuyItem) MallMode.Instance.ShowAutoBuyView(Mode.getUseId(place.stren), BuyingStones, true, Ask);
        else if (DemandStones(worn, place)) Ask();

        void Ask() => StrengthenControl.Instance.startStren(place.pos, Many, Mode.AutoBuyItem);
    }

    private void OnUpgrade()
    {
        if (chosen is not var (_, place) || Mode.GetUpCost(place) is not [[_, var gold], [var material, var count], ..]) return;
        if (Me.gold < (ulong)gold) GoodsGuideToGetView.Instance.OpenTheView(GoodsConst.GOLD_GOODS_ID);
        else if (WorkCosts.Demand((uint)material, count)) StrengthenControl.Instance.requestUpgrade(place.pos, (byte)(Mode.AutoBuyItem ? 1 : 0));
    }

    private void Send(PEquipPos place, byte n)
    {
        IsGuideClose = true;
        StrengthenControl.Instance.startStren(place.pos, n, Mode.AutoBuyItem);
    }

    private void DataUpdateStreng(bool isOk)
    {
        if (!isOk)
        {
            isAuto = false;
            return;
        }
        updateStrenRate();
        if (!isAuto)
        {
            Later(MoveOn);
            return;
        }
        MoveOn();
        if (isAuto) doEquipStren(Many);
    }

    /// <summary>To another piece, if this one can do no more.</summary>
    private void MoveOn()
    {
        if (chosen is var (worn, place) && !AlchemyMode.Instance.checkEquipCanStrenOrUp(worn, place)) ChoiceEquip();
    }

    /// <summary>If not, the player hears why.</summary>
    private static bool CanPay(PGoods worn, PEquipPos place)
    {
        if (Mode.IsStrenMax(place.stren)) Say("AlchemyView_500");
        return !Mode.IsStrenMax(place.stren) && GoodsConst.isGoldEnough(Mode.GetStrenGoldCost(worn, place), null) && (Mode.AutoBuyItem || DemandStones(worn, place));
    }

    private static bool DemandStones(PGoods worn, PEquipPos place) =>
        Mode.HasStones(worn, place) || WorkCosts.Demand(Mode.getUseId(place.stren), (long)Mode.GetStrenItemCost(worn, place));
}
