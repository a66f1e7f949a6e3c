namespace com.game.module.Advance;

internal sealed class WeaponShowcase() : WakingShowcase(MainActiveThingView.Type.Shenbing, "MainActiveThingView_200", "MainActiveThingView_100")
{
    private const uint Row = 9;

    protected override bool IsFree => ShenBingMode.Instance.isFree;

    public override void Tick(MainActiveThingView view)
    {
        if (ShenBingMode.Instance.Stage == 0) base.Tick(view);
    }

    protected override void Stage(ModelStage stage)
    {
        var row = Trailer(Row);
        stage.Show($"Model/Weapon/{Prizes.OfJob(row.show_id.Split(','))}.assetbundle", null, PoseOf(row), Turning(row));
    }

    protected override void Request() => ShenBingControl.Instance.requestWeaponActive();
}
