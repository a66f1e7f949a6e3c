namespace com.game.module.Defence;

/// <summary>The dungeon in which the sect is defended.</summary>
[Unbuilt]
public sealed partial class GuardMode : BaseMode<GuardMode>
{
    public List<PlayerVo> teammateAttrs { get; } = [];

    public void GuardBossBorn(MonsterVo? monster, MonsterDisplay display) { }

    public void MonsterDeath() { }

    public bool bGuardMap { get; private set; }

    /// <summary>A robot may leave its post for an enemy there.</summary>
    public bool CheckRoleCanGo(System.Numerics.Vector3 bornPoint, System.Numerics.Vector3 enemyPoint) => true;

    /// <summary>A monster's way to the gate, and where that ends.</summary>
    public List<PPath> GetCacheMovePath(System.Numerics.Vector3 bornPoint, ref System.Numerics.Vector3 destPoint) => [];

    public void MonsterBorn(MonsterVo monsterVo) { }

    public void MonsterRunEnd(int typeId, int monsterType) { }
    public PlayerVo? GetBaseAttr(ulong id) => null;
}
