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
    Panels,
    PlayerEnds, // with all timers
    NewSocket,
    Scene,
    Login,
    Effects,
    Sounds,
    Handlers,
    Features, // all that is left of the single objects
    ClassWide,
    ScriptModes,
    MakeControls,
    Stories,
    HeroRecord,
    Weather,
    AskAgainAtEntry,
}
