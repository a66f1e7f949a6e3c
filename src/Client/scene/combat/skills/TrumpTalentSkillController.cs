namespace com.world.bases;

/// <summary>The talents of a magic treasure at work.</summary>
public partial class TrumpTalentSkillController : Component
{
    public ActionControler? MeController;

    /// <summary>Shows the effects that surround the treasure.</summary>
    public virtual void AddAroundSkillEffect() { }

    /// <summary>Some treasures hit harder the more they have lost, in ten-thousandths.</summary>
    public virtual void CheckAddAttackByHurt(uint cutHp) { }
}
