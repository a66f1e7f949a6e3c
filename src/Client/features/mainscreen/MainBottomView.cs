using com.world.bases;

namespace com.game.module.main;

/// <summary>The foot of the main screen. While the player walks by itself it offers to fly there instead.</summary>
[Unbuilt]
public sealed partial class MainBottomView : BaseView<MainBottomView>
{
    /// <summary>Where the player is walking to.</summary>
    public FlyData? flyData { get; private set; }

    public void ShowAutoRoad(uint mapId, ushort x, ushort y, bool needRandom, object? task) => flyData = new(mapId, x, y, needRandom, task);

    /// <summary>Offers the same again on the next map of the way.</summary>
    public void ShowAutoRoadUseOld(uint mapId) { }

    /// <summary>Tells the player of the flight that is about to begin.</summary>
    public void ShowAutoFly() { }
    public int length { get; set; } = 1;
    public void OpenQiPao() { }
}
