using System.Numerics;

namespace com.game.module.ResourceFight;

// Parcels fall on the town, and everybody may pick up a few.
public sealed partial class ResourceFightMode
{
    /// <summary>Where they come down.</summary>
    private const int DropX = 91, DropY = 121;

    /// <summary>Lower numbers belong to the map's own traps.</summary>
    private const ulong FirstDropId = 100;

    /// <summary>It outlasts a reconnect.</summary>
    public bool IsSkyDropItemOpen { get => field && HasLevelFor(UIGuideConst.UI_SKY_DROP_ITEM); set; }

    /// <summary>When it ends, on the real clock.</summary>
    public double Timer { get; set; }

    /// <summary>Pickups left.</summary>
    public int Times { get; set; }

    /// <summary>The parcel that the player set out for last.</summary>
    public TrapDisplay? Trap { get; private set; }

    public bool CanCollectSkyDropItem() => IsSkyDropItemOpen && Times > 0;

    public void UpdateSkyDropItem(ResourceRobTreasureActivityMsg_80_12 msg)
    {
        Timer = Clock.WallTime + msg.state;
        IsSkyDropItemOpen = msg.state != 0;
        MapControl.FollowFights();
        AskForPickups();
        ExperienceMode.Instance.Watch(UIGuideConst.UI_SKY_DROP_ITEM, () => IsSkyDropItemOpen);
    }

    [At(LevelGained.RunningActivities)]
    private void AskForPickups()
    {
        if (!IsSkyDropItemOpen) return;
        if (BattleView.Existing is not { IsOpened: true }) MapControl.FollowFights(); // the new level lets the player in
        ResourceFightControl.Instance.GetSkyDropItemTimes();
    }

    public void UpdateSkyDropItemTimes(ResourceRobTreasureActivityCountMsg_80_13 msg) => Times = msg.count;

    /// <summary>The parcels in sight, but for one that the server has just refused.</summary>
    public List<TrapDisplay> TrapList() =>
        AppMap.Instance.trapList.FindAll(trap => trap.Vo?.Id >= FirstDropId && !(trap == Trap && CollectMode.Instance.isCollect));

    /// <summary>Walks to the nearest parcel; with none in sight, to where they fall, and looks again.</summary>
    public void AutoMove()
    {
        if (AppMap.Instance.me?.Controller is not { } hero) return;
        if (TrapList().MinBy(trap => Vector3.Distance(hero.Transform.Position, trap.GoBase.Transform.Position)) is { } nearest)
        {
            AutoRoad.moveTo(WayTo($"{nearest.Vo!.Id}"));
            Trap = nearest;
        }
        else AutoRoad.moveTo(WayTo(""), _ =>
        {
            if (TrapList().Count > 0) AutoMove();
        }, false);

        static RunPathVo WayTo(string trap) => new(MapTypeConst.FirstCityMap, DropX, DropY, trap, RunPathVo.TYPE_T);
    }
}
