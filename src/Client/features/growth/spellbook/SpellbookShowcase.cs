namespace com.game.module.Spellbook;

internal sealed class SpellbookShowcase() : WakingShowcase(MainActiveThingView.Type.Spellbook, "MainActiveThingView_900", "MainActiveThingView_1000")
{
    private const uint Row = 13, FirstLevel = 1;

    protected override bool IsFree => SpellbookMode.Instance.isFree;

    protected override void Stage(ModelStage stage) => stage.Show(static ready => Exhibits.Spellbook(FirstLevel, ready), new(PoseOf(Trailer(Row)).Scale, 150));

    protected override void Request() => SpellbookControl.Instance.GetSpellbook();
}
