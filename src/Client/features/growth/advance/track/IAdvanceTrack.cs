namespace com.game.module.Advance;

/// <summary>How far the player has come on a track. Stage 0 is a track that has not begun.</summary>
/// <param name="WishEnds">A time stamp of the server.</param>
/// <param name="Skills">Slots, counted from 1, with the skill that each has reached.</param>
public readonly record struct TrackState(int Stage, int Star, uint Talent, uint Grow, uint Wish, uint WishEnds, IReadOnlyList<PKeyValue> Skills)
{
    public static readonly TrackState None = new(0, 0, 0, 0, 0, 0, []);
    public static readonly TrackState First = None with { Stage = 1, Star = 1 };
}

/// <summary>The update codes of a track's mode, by what they tell.</summary>
/// <param name="Stop">Automatic advancing has to end.</param>
public sealed record TrackCodes(int Info, int Advanced, int Stop, int Talent = 0, int Growth = 0, int Skills = 0, int Equipped = 0, int Worn = 0);

/// <summary>What the shared panels and tips send for a track. Not every one has pills, skills and equipment.</summary>
/// <param name="Advance">With whether missing items are bought.</param>
/// <param name="Claim">With the stage that was left.</param>
public sealed record TrackRequests(
    Action Ask, Action<bool> Advance, Action<byte> Claim,
    Action? Talent = null, Action? Growth = null, Action<byte>? Skill = null, Action<uint>? PutOn = null, Action<uint>? TakeOff = null);

/// <param name="Command">Whoever has had enough of the purchase prompt silences it under this name.</param>
/// <param name="Feast">The storm day's event during which the panel shows its note.</param>
/// <param name="Samples">For each slot of equipment, a piece whose sources the chooser shows.</param>
public sealed record TrackTraits(AdvancetipsView.Tipstype Kind, GoodsConst.EquipType Equipment, string Command, uint Feast, params uint[] Samples);

/// <summary>A track of growth as the shared panels and tips see it. <see cref="AdvanceMode{T}"/> does most of it.</summary>
public interface IAdvanceTrack : IMode, IEquippedTrack
{
    TrackTraits Traits { get; }
    TrackCodes Codes { get; }
    TrackRequests Requests { get; }

    TrackState Now { get; }

    /// <summary>An attempt has reached a stage whose record is still on its way.</summary>
    bool HasRisen { get; }

    /// <summary>The counts that the last pills were answered with; none before the first.</summary>
    uint? TalentReply { get; }
    uint? GrowthReply { get; }

    int LastStage { get; }
    uint Power { get; }

    TrackStage? StageAt(int level);
    Dictionary<PropertyConst, int> AllAttr();

    bool CheckAptitudeTips();
    bool CheckGrowupTips();
    bool checkAdvancedQiPqoTips();

    /// <summary>The bag holds a piece that the stage allows and that is better than the worn one.</summary>
    bool HasBetter(byte pos);

    void OpenPanel();
}
