namespace com.game.module.Defence;

/// <summary>The dungeon in which the sect is defended.</summary>
[Unbuilt]
public sealed partial class GuardMode : BaseMode<GuardMode>
{
    public List<PlayerVo> teammateAttrs { get; } = [];

    public void GuardBossBorn(MonsterVo? monster, MonsterDisplay display) { }

    public void MonsterDeath() { }
}
