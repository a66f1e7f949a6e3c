namespace com.game;

/// <summary>
/// Another player signs in, and the last one is forgotten. The hero's record goes late, so that all who clear up still know whose things they
/// hold.
/// </summary>
[Order]
public enum Relogin
{
    HeroState,
    Camera,
    CloseWaiting, // and the loading screen
    CloseMainView,
    CloseEquipDestroy,
    CloseBlackMarket,
    CloseDailyGoals,
    CloseRoleCreation,
    CloseLuckDraw,
    CloseAllViews,
    PlayerEnds,
    NewSocket,
    Scene,
    Login,
    WornEquipment,
    HideTopBar,
    Effects,
    Chat,
    Sounds,
    Leftovers, // whatever else is kept outside of controls and modes
    ControlsAndModes, // with all handlers
    ScriptModes,
    LoginListens,
    Traps,
    MakeControls,
    Stories,
    Goods,
    HeroRecord,
    Map,
    Weather,
    AskAgainAtEntry,
}
