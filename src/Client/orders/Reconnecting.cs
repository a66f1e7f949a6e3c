namespace com.game;

/// <summary>The connection is lost.</summary>
[Order]
public enum LinkLost
{
    LinkEnds,
    Runs, // what each reply carries on
    Indicator,
    ForgetCreation,
    SceneChange,
    StopStory,
}

/// <summary>A lost connection is about to be made again: what was bound to it ends.</summary>
[Order]
public enum Reconnecting
{
    Heartbeats,
    CloseRoleCreation,
    CloseExploration,
    Flowers,
    AfterExitPanel,
    AskAgainAtEntry,
    WayOn,
    Power,
    Chat,
    Quiz,
    ResourceFight,
    Marriage,
    JobDuel,
    Team,
    Stores,
    Camera,
    Fight,
}
