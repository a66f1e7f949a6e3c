namespace com.game.module.ResourceFight;

/// <summary>Four events of the open world: the hunt for resources with its lottery, the treasure hunt, the crystals, and what falls from the sky.</summary>
public sealed partial class ResourceFightMode : BaseMode<ResourceFightMode>
{
    public const uint Cavern = 15001;
    public const int VipWhoMayPay = 6;
    public const int UPDATE_INFO = 0;

    /// <summary>With the goods won, a <see cref="PResourceRobItemState"/>, and the crystals' message.</summary>
    public const int UPDATE_DRAW = 1, UPDATE_STATE = 2, UPDATE_CRYSTAL = 3;

    private const byte ForResources = 1, Running = 1;

    public enum DrawType { Resource = 1, Money }

    /// <summary>An event that runs is open only to those who have its level.</summary>
    public bool IsResoureRobOpen { get => field && HasLevelFor(UIGuideConst.UI_RESOURCE_FIGHT); set; }
    public bool IsTreasureRobOpen { get => field && HasLevelFor(UIGuideConst.UI_TREASURE_ROB); set; }
    public bool IsCrystalOpen { get => field && HasLevelFor(UIGuideConst.UI_CRYSTAL); set; }

    /// <summary>Draws left.</summary>
    public byte count { get; private set; }

    /// <summary>How the last draw was paid.</summary>
    public DrawType drawType { get; set; }

    public byte CrystalCount { get; private set; }
    public PResourceRob? InfoVo { get; private set; }
    public byte TreasureRobID { get; private set; }

    /// <summary>For scripts.</summary>
    public static void UpdateActBtnState(int type, bool isShow) => ExperienceMode.Instance.UpdateActBtn(type, isShow);

    /// <summary>The player may gather another crystal.</summary>
    public bool HasCrystalCount() => CrystalCount != 0;

    public bool HasCount() => count != 0;

    public bool HasAllItem() => InfoVo?.needResource.TrueForAll(static resource => resource.num != 0) == true;

    [At(Reconnecting.ResourceFight)]
    public void OnReConnect() => IsResoureRobOpen = IsTreasureRobOpen = IsCrystalOpen = false;

    public void UpdateInfo(List<PResourceRob> list)
    {
        if (list is not [var lottery, ..]) return;
        InfoVo = lottery;
        count = lottery.count;
        DataUpdate(UPDATE_INFO);
    }

    public void UpdateDraw(List<PGoodsSimple> reward, byte count)
    {
        this.count = count;
        if (drawType == DrawType.Resource)
            foreach (var resource in InfoVo?.needResource.Where(static resource => resource.num > 0) ?? []) resource.num--;
        DataUpdateWithParam(UPDATE_DRAW, reward);
    }

    public void OnResourceRobItemState(ResourceRobItemStateMsg_80_4 msg)
    {
        if (msg.state is [var first, ..]) DataUpdateWithParam(UPDATE_STATE, first);
    }

    public void OnCrystal(ResourceRobCrystalCountMsg_80_6 msg)
    {
        CrystalCount = msg.count;
        DataUpdateWithParam(UPDATE_CRYSTAL, msg);
    }

    public void OnCrystalOpen(ResourceRobCrystalDoubleMsg_80_7 msg)
    {
        IsCrystalOpen = msg.state == Running;
        ExperienceMode.Instance.Watch(UIGuideConst.UI_CRYSTAL, () => IsCrystalOpen);
    }

    public void OnResourceRobStart(ResourceRobStartMsg_80_10 msg)
    {
        if (msg.type != ForResources) TreasureRobID = msg.id;
        SetRob(msg.type, isRunning: true);
    }

    public void OnResourceRobStop(ResourceRobStopMsg_80_11 msg) => SetRob(msg.type, isRunning: false);

    private static bool HasLevelFor(int feature) => OpenLevelLimitManager.CheckOpenState(feature, false);

    private void SetRob(byte type, bool isRunning)
    {
        if (type == ForResources)
        {
            IsResoureRobOpen = isRunning;
            ExperienceMode.Instance.Watch(UIGuideConst.UI_RESOURCE_FIGHT, () => IsResoureRobOpen);
        }
        else
        {
            IsTreasureRobOpen = isRunning;
            ExperienceMode.Instance.Watch(UIGuideConst.UI_TREASURE_ROB, () => IsTreasureRobOpen);
        }
    }
}
