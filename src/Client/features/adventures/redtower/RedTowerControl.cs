namespace com.game.module.RedTower;

/// <summary>Hears the server about the red tower.</summary>
public sealed partial class RedTowerControl : BaseControl<RedTowerControl>
{
    private readonly uint[] monsterInfo = new uint[3];

    private static RedTowerMode Mode => RedTowerMode.Instance;

    private void Fun_88_1(INetData data)
    {
        var message = data.Read<CastleStateMsg_88_1>();
        Mode.TowerState = (TowerState)message.state;
        Mode.time = message.time;
        Mode.DataUpdateWithParam(RedTowerMode.UPDATE_INFO, new[] { message.state, message.time });
        const int tower = UIGuideConst.UI_REDTOWER;
        ExperienceMode.Instance.Watch(tower, static () => Mode.TowerState == TowerState.open && OpenLevelLimitManager.CheckOpenState(tower, false));
    }

    private void Fun_88_2(INetData data) => Mode.DataUpdateWithParam(RedTowerMode.UPDATE_MAPPlayerCount, data.Read<CastleRoleNumMsg_88_2>().num);

    /// <summary>The gates of all earlier phases stand open.</summary>
    private void Fun_88_3(INetData data)
    {
        var task = data.Read<CastleTaskMsg_88_3>();
        monsterInfo[0] = task.monId;
        monsterInfo[1] = task.cur;
        monsterInfo[2] = task.num;
        for (byte wave = 0; wave < task.phase; wave++) MapParser.Instance.DoTileDataByBarrier(wave, value: false, force: true);
        Mode.DataUpdateWithParam(RedTowerMode.UPDATE_TASK, monsterInfo);
    }

    private void Fun_88_4(INetData data) => Mode.DataUpdateWithParam(RedTowerMode.UPDATE_score, Mode.score = data.Read<CastleScoreMsg_88_4>().score);

    private void Fun_88_5(INetData data)
    {
        var reward = data.Read<CastleRewardMsg_88_5>().reward;
        FiveRefineRewardView.Instance.OpenView(reward, Word("RedTowerControl_100") + ColorConst.GreenText($"{Mode.score}"), "",
            reward is [var exp, var gold, ..] ? Mode.GetDoubleRewardPirce(exp.count, gold.count) : 0,
            static () => Mode.requesGetReward(RedTowerMode.Free), static () => Mode.requesGetReward(RedTowerMode.Doubled), false);
    }

    private void Fun_88_6(INetData data) => IfGranted(data.Read<CastleGetRewardMsg_88_6>(), _ => MessageManager.Show(Word("RedTowerControl_200")));

    private void Fun_88_7(INetData data)
    {
        var first = data.Read<CastleFirstFinishHookMsg_88_7>();
        MessageManager.Show(first.roleId == MeVo.instance.Id
            ? Word("RedTowerControl_300", first.hook, first.score) : Word("RedTowerControl_400", Verbatim(first.name), first.hook));
    }
}
