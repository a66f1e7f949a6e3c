namespace com.game.module.Advance;

[Unbuilt]
public static partial class AdvanceTracks
{
    public static IEquippedTrack? Of(AdvancetipsView.Tipstype kind) => null;
}
