namespace com.world.bases;

/// <summary>The stories of a dungeon. Each tells whether it plays; if so, it calls back at its end.</summary>
public interface IStageStories
{
    bool EnterScene(uint resource, ClosedCallback closed);
    bool StartStage(uint mapId, uint resource, ClosedCallback closed);
    bool FightStage(uint mapId, uint resource, uint monsterId, ClosedCallback closed);
    bool EndStage(uint mapId, uint resource, ClosedCallback closed);
    bool MonsterBorn(int monsterId, ClosedCallback? closed);
}

internal sealed class NoStories : IStageStories
{
    public bool EnterScene(uint resource, ClosedCallback closed) => false;
    public bool StartStage(uint mapId, uint resource, ClosedCallback closed) => false;
    public bool FightStage(uint mapId, uint resource, uint monsterId, ClosedCallback closed) => false;
    public bool EndStage(uint mapId, uint resource, ClosedCallback closed) => false;
    public bool MonsterBorn(int monsterId, ClosedCallback? closed) => false;
}
