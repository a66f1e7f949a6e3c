namespace com.game.module.FightAwake;

public sealed partial class FightAwakeMode : BaseMode<FightAwakeMode>
{
    /// <summary>Off, the next fight spirit that is asked for does not come.</summary>
    public bool canCreatFight { get; set; } = true;

    /// <summary>The spirit has been called and is not there yet.</summary>
    [Unbuilt]
    public bool isZhaoHuan { get; set; }
    [Unbuilt] public int FightSpiritCd { get; set; }
    [Unbuilt] public float SpiritAnger { get; set; }
    [Unbuilt] public bool FightCD { get; set; }
}
