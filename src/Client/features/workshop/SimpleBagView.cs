namespace com.game.module.Workshop;

/// <summary>Lets the player pick a piece to work on.</summary>
[Unbuilt]
public sealed partial class SimpleBagView : BaseView<SimpleBagView>
{
    public readonly Dictionary<uint, int> PurpleEquipCountDic = [];
    public void ReloadSimple() { }
}
