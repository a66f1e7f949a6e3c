using static com.game.module.Love.LoveMode;

namespace com.game.module.Love;

/// <summary>One rung of the ladder: what it gives, as a model where there is one, and what a click on it does.</summary>
internal sealed class LoveRung : ListRow
{
    private const uint MountForTwo = 20001, Matchmaker = 100002;
    private const int TypePet = 20, WholePet = 2;

    private ModelStage Stage => Get<ModelStage>("stage");
    private ItemContainer Slot => Get<ItemContainer>("icon/ItemContainer");

    public void Show(SysLoveRewardVo rung, GetStatus status, bool isNext)
    {
        var (isDue, button) = (status == GetStatus.canGet, Get<UIWidgetContainer>()!);
        Get<RotationTween>("bg").Enabled = isDue;
        Get<Sprite>("bg").Alpha = isDue ? 1 : 0.25f;
        Slot.SetActive(false);
        Icon("icon", "");
        var ink = isNext ? "[ff00f0]" : status == GetStatus.cannotGet ? "[ee456d]" : "[976969]";
        Text("txt", isDue ? Green("LoveIntimateRewardView_200") : ink + Word("LoveIntimateRewardView_300", rung.intimate, rung.desc));
        button.onClick = isDue ? _ => LoveControl.Instance.RequestGetLoveReward((byte)rung.id) : null;
        switch (rung.type)
        {
            case RewardItem:
                if (ShowGoods(GoodsOf(rung)[0]) && !isDue) button.onClick = _ => Slot.ShowGoodsTipsNow();
                break;
            case RewardMount:
                if (Stage.Display == null) Stage.ShowMount(MountForTwo, star: 0);
                break;
            case RewardCall:
                Icon("icon", "icon_zh");
                break;
            default:
                Icon("icon", "icon_hunyan_1");
                if (rung.type != RewardWedding || status == GetStatus.cannotGet) break;
                Text("txt", Green("LoveIntimateRewardView_400"));
                button.onClick = static _ => AutoRoad.LeaveForNpc(Matchmaker, WalkToMatchmaker);
                break;
        }
        Get<BoxCollider>()!.Enabled = button.onClick != null;
    }

    private static string Green(string key) => $"[09C600]{Word(key)}[-]";

    /// <summary>Tells whether the item stands in the slot; outfits and pets stand on the stage instead.</summary>
    private bool ShowGoods(uint goodsId)
    {
        if (Stage.Display != null) return false;
        var item = BaseDataMgr.instance.Find<SysItemVo>(goodsId);
        if (GoodsConst.isClosetItem(goodsId))
            Stage.Show(ready => Exhibits.Role(ready, MeVo.instance.job, fashion: ClosetMode.Instance.getClosetIdFromItemOhter(item!), hands: RoleDisplay.Unarmed));
        else if (item is { type: TypePet, subtype: WholePet } && StringUtils.GetStringToInt(item.other) is [var pet, ..])
            Stage.Show(ready => Exhibits.Pet((uint)pet, ready), new(Angle: BaseDataMgr.instance.Find<SysTrumpVo>((uint)pet)?.show_angle ?? 180));
        else
        {
            Slot.SetActive(true);
            Slot.setTipsActive(false);
            Slot.Show(goodsId);
            Slot.Get<BoxCollider>()!.Enabled = false;
        }
        return Slot.Object.ActiveSelf;
    }

    private static void WalkToMatchmaker()
    {
        AutoRoad.MoveToNpc(Matchmaker, false);
        LoveView.Existing?.CloseView();
    }
}
