namespace com.world.bases;

/// <summary>The talents of a magic treasure at work.</summary>
public abstract partial class TrumpTalentSkillController : Component
{
    /// <summary>Shows the effects that surround the treasure.</summary>
    public abstract void AddAroundSkillEffect();

    /// <summary>Some treasures hit harder the more they have lost, in ten-thousandths.</summary>
    public abstract void CheckAddAttackByHurt(uint cutHp);
}

/// <summary>What an actor has dealt, for the lists after a fight.</summary>
public partial class CacheDamageVo;
