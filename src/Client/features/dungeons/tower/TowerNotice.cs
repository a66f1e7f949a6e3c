namespace com.game.module.ClimbTower;

/// <summary>The player has grown strong enough for the next floor. Whatever the answer, it is not said again for a quarter of an hour.</summary>
internal sealed class TowerNotice() : NoticeButton(Notice.towerTips)
{
    private const double Pause = 900;
    private const uint FirstFloors = 10002;

    private double towerShowTime = -Pause;

    private static ClimbTowerMode Mode => ClimbTowerMode.Instance;

    protected override bool IsWanted =>
        Mode.isCheck && MeVo.instance.Level >= Mode.nextLevel && MeVo.instance.FightPoint >= Mode.nextNeedFight
        && Clock.Time - towerShowTime >= Pause && Mode.LastMapId > FirstFloors;

    protected override void Open()
    {
        towerShowTime = Clock.Time;
        Lifetimes.Map.Ask(new(Word("ClimbTowerMode_1200", Mode.nextName))
        {
            Buttons = ConfirmView.AlertTypeEnum.SelectOne, Yes = ClimbTowerView.Instance.OpenView, Other = static () => Mode.isCheck = false, No = static () => { },
        });
    }
}
