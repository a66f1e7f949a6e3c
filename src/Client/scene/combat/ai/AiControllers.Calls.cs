namespace com.world.bases;

// What movement, taps and deaths ask of those who think for an actor.

public partial class AiControllerBase
{
    /// <summary>Shows over the actor what a hit has cost.</summary>
    public virtual void AddHudView(
        bool isDodge, bool isCrit, bool isFatal, bool isParry, ulong cutHp, ulong curHp, Color color, bool isMe, int split) { }
}

public partial class MeAiController
{
    /// <summary>The player has taken over for a while, and since when.</summary>
    public bool IsShouDong { get; set; }
    public float shoudongtime { get; set; }

    public void SetHalfAi(bool value) => SetHalfAi2(value, true);

    /// <summary>The player does something.</summary>
    public void ResetSleepTime() { }
}

public partial class MonsterAiController
{
    /// <summary>What the monster leaves behind.</summary>
    public List<PGoodsSimple> GetDropItems() => [];
}

public partial class PetAiController
{
    /// <summary>The server is to know where the pet goes.</summary>
    public bool needSendPosition { get; set; }

    public void SendPosition(float x, float z, bool isMoment) { }
}

public partial class ElfAiController
{
    public bool Move { get; set; }
}

public partial class ConvoyAiController
{
    public bool Move { get; set; }
}
