namespace com.game.module.main;

/// <summary>The corner of the main screen where the player is, and whoever was hit last.</summary>
[Unbuilt]
public sealed partial class MainTopLeftView : BaseView<MainTopLeftView>
{
    /// <summary>The button with the head of whoever was hit last.</summary>
    public SceneObject? btn_othershead;

    public bool IsOtherShown => btn_othershead is { ActiveSelf: true };

    public void GetMonsterInfo(MonsterVo monster) { }

    public void GetPlayerInfo(PlayerVo? player) { }

    public void SetName() { }

    public void PlayerDeath(PlayerVo? temp) { }
    public void SetShieldBarValue(int cur, int max) { }
}
