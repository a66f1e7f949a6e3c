/*
 * Fills the upper part of an equipment tip: name, quality, job, level, durability, the icon slot
 * and the change in fighting power. ShowHeader writes it at each opening from pGoodsInfo and
 * equipVo, which both come from piece, so piece must be set before any of this runs. Update then
 * counts down a running repair and closes the tip when the time is up. UpdateDurable and
 * UpdateFightInfo are also called by DataUpdated, so they can run again on an open tip.
 */
namespace com.game.module.Tips;

// What the piece is, whom it fits, and how it has lasted.
public sealed partial class EquiptTipsView
{
    [Child] private ItemContainer item;
    [Child] private Label lab_name, lab_parts, lab_quality, lab_fightPoint, lab_job, lab_lv, lab_durable, durableName, repairtime, lab_needLvl;
    [Child("lab_fightPoint/jiantou")] private Sprite arrow;

    /// <summary>Labels that a script wants to move together with <see cref="moveUIlabel"/>.</summary>
    public List<Label> needMoveLableArray { get; } = [];

    /// <summary>
    /// Heights are set from lab_lv, not added to, so repeated calls don't pile up as long as lab_lv
    /// itself is not in the list: with lab_lv at -40 the labels go to -30, and back to -40 for
    /// false.
    /// </summary>
    public void moveUIlabel(bool isMove)
    {
        foreach (var label in needMoveLableArray) label.Transform.Y = lab_lv.Transform.Y + (isMove ? 10 : 0);
    }

    /// <summary>A repair that takes its time counts down here.</summary>
    public override void Update()
    {
        // Only a piece at durability 0 with a repair end time gets past this; for others the
        // labels stay as UpdateDurable wrote them.
        if (pGoodsInfo is not { durability: 0, durabilityTime: not 0 and var end }) return;
        // The clock is cast to long, so a moment already past gives a negative number and does not
        // wrap: end 1000 at time 1010 gives -10, and the tip closes.
        var left = (int)(end - (long)ServerTime.Instance.Timestamp);
        lab_durable.Text = "";
        repairtime.Text = left > 0 ? Word("EquiptRepairTipsView_200", TimeUtil.GetTimeMmss(left)) : Word("EquiptRepairTipsView_500");
        if (left <= 0) CloseView();
    }

    private void ShowHeader()
    {
        var me = MeVo.instance;
        repairtime.Text = "";
        praise.Text = $"{pGoodsInfo.praise}";
        lab_name.Text = VoUtils.GetEquipNameShow(pGoodsInfo).InQuality(equipVo.color);
        ShowQuality();
        lab_job.Text = equipVo.job == 0 ? Word("EquiptTipsView_2900")
            : $"{Word("EquiptTipsView_3000")}[{(equipVo.job == me.job ? "FFFFFF" : "ff0000")}]{PlayerConst.getJobNameById((PlayerConst.PlayerJobConst)equipVo.job)}[-]";
        UpdateDurable();
        lab_parts.Text = Word("EquiptTipsView_3100") + GoodsConst.GetEquipPosName(equipVo.pos);
        // Hidden first, because UpdateFightInfo shows it again only when there is a difference;
        // this must therefore run before UpdateBtnGroup.
        lab_fightPoint.Object.SetActive(false);
        ShowSlot();
    }

    protected override void Fill()
    {
        // Equal levels are enough: a piece of level 50 is green for a hero of 50 and red for one
        // of 49.
        var isTooHigh = MeVo.instance.Level < equipVo.lvl;
        lab_needLvl.Text = (isTooHigh ? "[FF0001]" : "[09C600]") + EquipTip.LevelText(equipVo.lvl);
        lab_lv.Text = Word("EquiptTipsView_3600") + equipVo.lvl;
        lab_lv.Color = isTooHigh ? ColorConst.red : ColorConst.Color4_color;
    }

    /// <summary>A marriage ring has no grade; it tells whom it binds.</summary>
    private void ShowQuality()
    {
        var isOthers = OtherInfoView.Existing is { IsOpened: true };
        // A ring counts as the player's own only while the role or bag window is open and nobody
        // else's info is. Opened from elsewhere it gets an empty quality line and no train button.
        var isOwnRing = piece.IsRing && !isOthers && (RoleView.Existing is { IsOpened: true } || GoodsView.Existing is { IsOpened: true });
        btn_train.SetActive(isOwnRing);
        lab_quality.Text = !piece.IsRing ? equipVo.grade + Word("EquiptTipsView_5500")
            : isOthers ? RoleMode.Instance.Other is { loveId: not 0 } other ? Word("EquiptTipsView_6500") + other.loveName : Word("EquiptTipsView_6400")
            : !isOwnRing ? ""
            : MeVo.instance.IsSingleDog ? Word("EquiptTipsView_6600") : Word("EquiptTipsView_6700") + MeVo.instance.loveName;
    }

    private void ShowSlot()
    {
        item.setTipsActive(false);
        item.setGoods(pGoodsInfo.goodsId, pGoodsInfo.id);
        item.GoodsInfo = pGoodsInfo;
        item.SetElement(pGoodsInfo.equip.FirstOrDefault()?.elemType ?? 0);
        item.updateGoodsSprite();
        item.labelTrans.Object.SetActive(false);
        // Takes the field rather than pGoodsInfo.bind, so a value given through SetBind after
        // opening was asked for wins.
        item.SetBind(bind);
        item.setMaskColor(Color.White);
    }

    private void UpdateDurable()
    {
        // A row with durability below 1 describes a piece that does not wear, and both labels stay
        // empty.
        var wears = equipVo.durability >= 1;
        lab_durable.Text = !wears ? "" : pGoodsInfo.durability == 0 ? "[FF0001]" + Word("EquiptTipsView_5700")
            : Word("EquiptTipsView_5600", pGoodsInfo.durability, equipVo.durability);
        durableName.Text = wears && pGoodsInfo.durabilityName != "" ? Word("EquiptTipsView_5800", "[FF0001]" + pGoodsInfo.durabilityName) : "";
    }

    /// <summary>How the hero's power would change with this piece; the server is asked for that.</summary>
    private void UpdateFightInfo()
    {
        // Only a piece that is not worn and is of the hero's job is compared; 0 means there is
        // nothing to compare, which makes the change 0 and hides the label.
        var FightPoint = !isEquiped && equipVo.job == MeVo.instance.job ? (long)GoodsMode.Instance.GetUpdateEquipFight(pGoodsInfo.id) : 0;
        // Signed, so a loss can be told: 5200 against the hero's 5000 shows a green 200, 4900 a
        // red 100 without its minus sign.
        var change = FightPoint == 0 ? 0 : FightPoint - (long)MeVo.instance.FightPoint;
        lab_fightPoint.Object.SetActive(change != 0);
        lab_fightPoint.Text = change < 0 ? $"[FF0001]{-change}" : $"[09C600]{change}";
        arrow.SpriteName = change < 0 ? "zhiyin_3" : "zhiyin_2";
        arrow.Transform.LocalEuler = new(0, 0, change < 0 ? -90 : 90);
    }
}
