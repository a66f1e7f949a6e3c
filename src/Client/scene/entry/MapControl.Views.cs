namespace com.world.bases;

// The panels that belong to a kind of map.
public sealed partial class MapControl
{
    /// <summary>Parts of the town's interface that have made room for a fight, each with the panel that it belongs to.</summary>
    private readonly Dictionary<SceneObject, IView?> hideList = [];

    internal static bool IsPeaceful => isCityMap || MapParser.Instance.IsWildBoss && !WildBossBattleView.IsAtBoss;

    /// <summary>A peaceful map may have its fights too: a convoy, or treasures from the sky.</summary>
    private static bool FightsHere =>
        ConvoyMode.Instance.IsConvoying || ResourceFightMode.Instance.IsSkyDropItemOpen && MeVo.instance.mapId == MapTypeConst.FirstCityMap;

    /// <summary>Opens the main screen, with the one for fights where there are any. They confirm the scene, see <see cref="TryCallLoadMapOk"/>.</summary>
    [At(EnterScene.OpenMainView)]
    public void OpenMainView()
    {
        MainView.Instance.OpenView();
        if (IsPeaceful)
        {
            BattleView.Existing?.CloseView();
            GiveRoomBack();
        }
        else
        {
            BattleView.Instance.OpenView();
            MakeRoom();
        }
        if (FightsHere) BattleView.Instance.OpenView();
    }

    /// <summary>The fights on a peaceful map have begun or ended. Where the main screen is still to come, the other comes with it.</summary>
    public static void FollowFights()
    {
        if (!IsPeaceful || MainView.Existing is not { IsOpened: true }) return;
        if (FightsHere) BattleView.Instance.OpenView();
        else BattleView.Existing?.CloseView();
    }

    public static void CloseMainView() => MainView.Existing?.CloseView();

    /// <summary>Runs several times in a dungeon, so it only adds. An open panel counts even while a full-screen one covers it.</summary>
    private void MakeRoom()
    {
        foreach (var part in ViewTree.city.Children)
        {
            var panel = ViewManager.OpenViewOf(part);
            if (part == MainView.Existing?.gameObject || panel == null && !part.ActiveSelf) continue;
            part.SetActive(false);
            hideList[part] = panel;
            if (panel is IPanel hidden) MoneyView.Leave(hidden);
        }
    }

    /// <summary>A panel that was closed meanwhile stays away.</summary>
    private void GiveRoomBack()
    {
        foreach (var (part, panel) in hideList)
        {
            if (!part.Exists || panel is { IsOpened: false }) continue;
            part.SetActive(true);
            if (panel is IPanel shown) MoneyView.ShowFor(shown);
        }
        hideList.Clear();
    }

    [At(LoadingShown.CloseNpcDialog)]
    private static void CloseNpcDialog() => NpcDialogView.Existing?.CloseView();

    [At(LoadingShown.CloseGuide)]
    private static void CloseGuide() => GuideView.Existing?.CloseView();
}
