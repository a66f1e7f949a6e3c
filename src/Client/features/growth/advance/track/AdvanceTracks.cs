using static com.game.module.Advance.AdvancetipsView;

namespace com.game.module.Advance;

/// <summary>Finds the track that a shared tip is to serve.</summary>
public static class AdvanceTracks
{
    public static IAdvanceTrack? Of(Tipstype kind) => kind switch
    {
        Tipstype.Wing => WingNewMode.Instance,
        Tipstype.Mount => MountAdvanceMode.Instance,
        Tipstype.Trump => TrumpMode.Instance,
        Tipstype.Guard => GuardSpriteMode.Instance,
        Tipstype.ShenBing => ShenBingMode.Instance,
        Tipstype.Dancer => DancerMode.Instance,
        Tipstype.Spellbook => SpellbookMode.Instance,
        _ => null,
    };

    public static IAdvanceTrack? Wearing(GoodsConst.EquipType type) =>
        Enum.GetValues<Tipstype>().Select(Of).FirstOrDefault(track => track?.Traits.Equipment == type);
}
