/*
 * Holds the energy, the waves and the list of trials for callers to read and set; its two checks
 * answer false.
 */
namespace com.game.module.FiveRefine;

/// <summary>The five trials for strengthening stones.</summary>
[Unbuilt]
public sealed partial class FiveRefineMode : BaseMode<FiveRefineMode>
{
    /// <summary>What <see cref="IsStrenStoneMap"/> answered last.</summary>
    public bool isFiveRedinr { get; private set; }

    public bool IsStrenStoneMap(uint mapId) => false;
    public const int UPDATE_ENERGY = 1;
    /// <summary>
    /// Null until a caller sets it, so readers must allow for that.
    /// </summary>
    public List<PTrialInfo>? refineList { get; set; }
    public int CurEnergy { get; set; }
    public int curWave { get; set; }
    public int maxWave { get; set; }
    public bool ShowFiveRefineTips() => false;
}
