namespace com.game.module.main;

/// <summary>The main screen.</summary>
public static partial class MainView
{
    public static void OpenView() { }

    /// <summary>Scripts may fill it.</summary>
    public static void CloseRoleMenu() { }
}

public sealed partial class MainBottomRightView : Singleton<MainBottomRightView>
{
    public bool IsHideIcon { get; set; }

    public void reset() { }
}

public sealed partial class MainTopRightView : Singleton<MainTopRightView>
{
    public void resetWelfare() { }
}
