namespace com.game.module.Defence;

// One defence, from the entry to its end.
public sealed partial class GuardMode
{
    public const string GuardEffect = "20032";
    private const string FailEffect = "20033";
    private const float EffectDelay = 2;
    private const int OwnCamp = 1, OwnMonsters = 2;

    private EffectControler? _guardEffect;
    private Timer? kindling;

    public bool bGuardMap { get; private set; }
    public bool bGuarding { get; private set; }
    public ushort curWave { get; private set; } = 1;
    public ushort maxWave { get; private set; } = 3;

    /// <summary>The hearth; none until its body has loaded.</summary>
    public MonsterVo? guardBoss { get; private set; }
    public MonsterDisplay? guardBossDisplay { get; private set; }

    public int enemyNum => Math.Max(0, AppMap.Instance.MonsterNumber - OwnMonsters);

    public bool IsGuardMap() => MapParser.Instance.MapVo is { type: MapTypeConst.COPY_MAP, subtype: MapTypeConst.GUARD_COPY };

    [At(EnterScene.Defence)]
    public void ChangeSceneOk()
    {
        kindling?.Cancel();
        theEnd = false;
        bBoss = false;
        bGuardMap = IsGuardMap();
        bGuarding = IsGuardMap();
        if (!bGuardMap)
        {
            MyCamera.stopMove = false;
            return;
        }
        curPage = 0;
        curPageShow = 0;
        curWave = 1;
        allTeammates.Clear();
        DataUpdate(UPDATE_GUARD_TEAMMATE_INFO);
        MapControl.Instance.CreateGuardTeammates();
        Array.Clear(selectTeammates);
        guardBoss = null;
        guardBossDisplay = null;
        kindling = Timers.After(EffectDelay, Kindle);
        CopyMode.Instance.SetAfterExitCopyOpenPanel(UIGuideConst.UI_GUIDE_GUARD_SHENGZONG, null);
    }

    public void GuardBossBorn(MonsterVo? monsterVo, MonsterDisplay? md)
    {
        guardBoss = monsterVo;
        guardBossDisplay = md;
        DataUpdate(UPDATE_GUARD_HP_ENEMYNUM);
    }

    public void MonsterDeath()
    {
        if (IsGuardMap()) DataUpdate(UPDATE_GUARD_HP_ENEMYNUM);
    }

    public void UpdateWaveInfo(ushort wave, ushort waveSum)
    {
        curWave = wave;
        maxWave = waveSum;
        DataUpdate(UPDATE_GUARD_HP_ENEMYNUM);
    }

    public void GuardSuccess()
    {
        if (!IsGuardMap()) return;
        bGuarding = false;
        ClearGuardEffect();
    }

    /// <summary>All stand still, and the camera goes to see the hearth die.</summary>
    public void GuardFail()
    {
        if (!IsGuardMap()) return;
        bGuarding = false;
        foreach (var monster in AppMap.Instance.monsterList)
            if (monster is { MonsterVo.camp: not OwnCamp, isTransparent: false, Controller: ActionControler walker }) walker.StopWalk(true);
        MonsterMgr.Instance.stop();
        MyCamera.Instance?.StartMoveToPointTween(effectPoint, () =>
        {
            ClearGuardEffect();
            EffectMgr.Instance.CreateMainEffect(FailEffect, effectPoint, playedCallBack: () =>
            {
                if (IsGuardMap()) CopyControl.Instance.OpenCopyFailView(CopyFailView.Lost, 0);
            });
        });
    }

    public void ClearGuardEffect()
    {
        kindling?.Cancel();
        if (_guardEffect.Exists) _guardEffect.Clear(true);
        _guardEffect = null;
    }

    private void Kindle()
    {
        if (!IsGuardMap()) return;
        EffectMgr.Instance.CreateMainEffect(GuardEffect, effectPoint, createdCallback: made => (_guardEffect = made?.Get<EffectControler>())?.SetLoop(true));
    }
}
