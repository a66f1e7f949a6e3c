namespace com.game.module.Dancer;

internal sealed class DancerShowcase() : WakingShowcase(MainActiveThingView.Type.Dancer, "MainActiveThingView_500", "MainActiveThingView_600")
{
    private const uint Row = 12, FirstStage = 1;
    private const float Size = 80;

    protected override bool IsFree => DancerMode.Instance.isFree;

    protected override void Stage(ModelStage stage) => stage.Show(static ready => Exhibits.Dancer(FirstStage, ready), new(Size), Turning(Trailer(Row)));

    protected override void Request() => DancerControl.Instance.Send_124_10();
}
