namespace com.game.module.ClimbTower;

/// <summary>One landing of the stair, with one model on it: a floor's keeper, the stage's box, or the hero.</summary>
public sealed class ClimbTowerItem : Component
{
    private const uint Box = 980003;
    private const float
        Size = 30,
        HeroSize = 2 * Size,
        Tilt = -15,
        BeforeFirstBlow = 3,
        BetweenBlows = 15;

    /// <summary>Models are not cut off by the list's window, so they show only in this band of the screen's height.</summary>
    private const float Lowest = 0.2f, Highest = 0.75f;

    private static readonly Color Waiting = new(0.5f, 0.5f, 0.5f, 0.8f);

    private uint monster;
    private Timer? attacks;

    public SysThroughVo? ThroughVo { get; private set; }
    public bool IsFightMap { get; private set; }
    public bool IsRole { get; private set; }
    public bool IsBaoXiang => monster == Box;
    public bool CanOpenBox { get; private set; }

    public ModelStage Stage => field ??= Get<ModelStage>()!;

    /// <summary>Before each refresh. The model stays, since it will mostly be the same.</summary>
    public void Init()
    {
        ThroughVo = null;
        IsFightMap = false;
        CanOpenBox = false;
        Stage.Stand.Transform.LocalEuler = new(Tilt, 0, 0);
    }

    public void Set(SysThroughVo vo)
    {
        var toFight = ClimbTowerMode.Instance.MapId;
        ThroughVo = vo;
        IsFightMap = vo.id == toFight;
        if (vo.id < toFight) Release(); else AddMonster((uint)vo.show);
    }

    public void SetBaoXiang(bool canOpenBox)
    {
        CanOpenBox = canOpenBox;
        AddMonster(Box);
    }

    public void SetRoleMode()
    {
        if (IsRole) return;
        Release();
        IsRole = true;
        var me = MeVo.instance;
        Stage.ShowRole(me.job, me.WeaponId, me.fashionId, me.WingId, me.WeaponStar, pose: new(HeroSize));
    }

    public void Release()
    {
        attacks?.Cancel();
        Stage.Clear();
        monster = 0;
        IsRole = false;
    }

    public void AddMonster(uint monsterId)
    {
        if (monster != monsterId)
        {
            Release();
            monster = monsterId;
            Stage.StandMonster(monsterId, Size, shown: _ => LoadMonsterCallback());
        }
        else if (Stage.Model != null) LoadMonsterCallback();
    }

    protected override void OnStep()
    {
        var height = ViewTree.uiCamera.WorldToScreen(Transform.Position).Y / App.Graphics.Height;
        Stage.Stand.SetActive(height is > Lowest and < Highest);
        Object.Find("glow")!.SetActive(IsFightMap || CanOpenBox);
    }

    protected override void OnDestroy() => attacks?.Cancel();

    private void LoadMonsterCallback()
    {
        Stage.Tint(IsFightMap || CanOpenBox ? Color.White : Waiting);
        attacks?.Cancel();
        if (IsFightMap) attacks = Timers.Repeat(BeforeFirstBlow, BetweenBlows, 0, PlayAtt);
    }

    private void PlayAtt() => Stage.PlayOnce(ActionState.NAME_ATTACK1);
}
