namespace com.world.bases;

// The panels that belong to a kind of map.
public sealed partial class MapControl
{
    /// <summary>Parts of the town's interface that make room for a fight.</summary>
    private readonly List<SceneObject> hideList = [];

    /// <summary>The main screen, and the screen of a fight. Their features put them in.</summary>
    public static IView? MainScreen { get; set; }
    public static IView? BattleScreen { get; set; }

    /// <summary>A fight may have to show on a peaceful map too: a convoy, a treasure from the sky.</summary>
    public static Func<bool> FightsHere { get; set; } = static () => false;

    private static bool IsPeaceful => isCityMap || MapParser.Instance.IsWildBoss;

    /// <summary>Opens the main screen, with the one for fights where there are any. With them the scene counts as entered.</summary>
    public void OpenMainView()
    {
        MainScreen?.OpenView();
        if (IsPeaceful)
        {
            BattleScreen?.CloseView();
            foreach (var part in hideList)
                if (part.Exists) part.SetActive(true);
            hideList.Clear();
        }
        else
        {
            BattleScreen?.OpenView();
            MakeRoom();
        }
        if (FightsHere()) BattleScreen?.OpenView();
        TryCallLoadMapOk();
    }

    public void CloseMainView() => MainScreen?.CloseView();

    private void MakeRoom()
    {
        hideList.Clear();
        foreach (var part in ViewTree.city.Children)
        {
            if (part == MainScreen?.gameObject || !part.ActiveSelf) continue;
            part.SetActive(false);
            hideList.Add(part);
        }
    }
}
