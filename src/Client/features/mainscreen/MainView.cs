namespace com.game.module.main;

/// <summary>The main screen.</summary>
[Unbuilt]
public sealed partial class MainView : BaseView<MainView>
{
    /// <summary>The way out of a guild's hall, a wedding or a party.</summary>
    public SceneObject? quitObj;

    public override void OpenView()
    {
        CornerStick.Show();
        MapControl.Instance.TryCallLoadMapOk();
    }

    public void CloseRoleMenu() { }

    public BattleSkillsView skillView => BattleSkillsView.Instance;
}

[Unbuilt]
public sealed partial class MainBottomRightView : BaseView<MainBottomRightView>
{
    public bool IsHideIcon { get; set; }

    public void reset() { }
}

[Unbuilt]
public sealed partial class MainTopRightView : BaseView<MainTopRightView>
{
    public void resetWelfare() { }

    public void SetMapName(SysMapVo map) { }
}
