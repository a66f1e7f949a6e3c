namespace com.world.bases;

// What clips, keys and movement ask of an actor's skills.
public partial class SkillController
{
    /// <summary>Where the next skill goes.</summary>
    public float moveAngle { get; set; }

    /// <summary>The actor may walk during the present skill.</summary>
    public bool SkillCanMove => false;

    /// <summary>A blow can hit now.</summary>
    public bool CanExeCheckDamage => false;

    public bool CheckDamage(int n) => false;

    /// <summary>The skill is let go.</summary>
    public void ShowEffect() { }

    /// <summary>Another round of a skill that repeats itself.</summary>
    public void ResetData() { }

    public int RequestUseSkill(int index) => 0;
}

public partial class TrumpTalentSkillController
{
    public void BeginRelive() { }
    public void PetDead() { }

    /// <summary>Lends the master the pet's shape, or takes it back.</summary>
    public void DoMyChangeBody(bool change) { }
}
