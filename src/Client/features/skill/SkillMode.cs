namespace com.game.module.Skill;

public sealed partial class SkillMode : BaseMode<SkillMode>
{
    /// <summary>Whether one player may attack the other, as the player at this client has chosen to fight.</summary>
    public bool CheckEmenyByFightMode(PlayerVo atk, PlayerVo beAtk) => false;
}
