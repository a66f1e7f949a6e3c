using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>
/// A pet follows its master and joins the master's fights. The hero's own can be told to stay. Where the server follows every step, the pets
/// of others go where it says. The other part of the class fights.
/// </summary>
public partial class PetAiController : AiControllerBase
{
    private const float WAIT_INTERVAL = 0.6f, Hundredths = 100;
    private const int TownSpeed = 3110;

    private Follower? follower;
    private Vector2 sent;
    private bool notAi;

    /// <summary>The server is to know where the pet goes.</summary>
    public bool needSendPosition { get; private set; }

    private TrumpVo? _meVo => BaseRoleVo as TrumpVo;

    private PetDisplay? Pet => MeController?.Me as PetDisplay;

    private bool _isMyPet => _meVo?.MasterVo == MeVo.instance;

    private ActionControler? Master => _meVo?.MasterVo?.Controller is { IsDestroyed: false } master ? master : null;

    /// <summary>In a raid pets fight on their own, far from their masters.</summary>
    private static bool IsRaid => MapParser.Instance.IsZiFuFight;

    protected override void OnStart()
    {
        BaseRoleVo = MeController?.GetMeVo();
        Init();
    }

    /// <summary>Waits for the master to be there.</summary>
    public void Init()
    {
        if (Master == null) return;
        var map = MapParser.Instance;
        MeController!.ChangeSpeed(map.MapVo?.type == MapTypeConst.CITY_MAP ? TownSpeed : Global.ROLE_RUN_SPEED);
        needSendPosition = map.NeedSyn && _isMyPet;
        notAi = map.NeedSyn && !_isMyPet;
        follower = new(MeController)
        {
            Side = _meVo!.MasterVo!.lingBaoList.IndexOf(_meVo) == 0 ? FollowSide.LeftFirst : FollowSide.RightFirst,
            PassesBarriers = _isMyPet, PassesWalls = !_isMyPet, Walk = spot => MoveTo(spot.X, spot.Z),
        };
    }

    public bool CheckCanMove() => !_isMyPet || MapMode.Instance.MyPetOperationMode == MapMode.PET_OPERATION_MODE_FOLLOW;

    protected override void OnStep()
    {
        if (MapMode.AIPause) return;
        if (follower == null) Init();
        else if (Master is not { } master) LoseMaster();
        else if (!MapMode.InStory && (!_isMyPet && !IsRaid && master.AiController is { } leader ? leader.IsAi : !notAi)) Think(master, follower);
    }

    /// <summary>A master is without a controller for a moment while it gets a new body, also on the way back from another shape.</summary>
    private void LoseMaster()
    {
        if (_meVo?.MasterDisplay is { GoBase.IsDestroyed: false }) return;
        if (!_isMyPet || !MeVo.instance.ChangedBody) Pet?.Dispose();
    }

    private void Think(ActionControler master, Follower follower)
    {
        follower.Waited += Clock.Delta;
        if (_isMyPet && _meVo!.CurHp != 0) Pet?.SpeakWord();
        if (State == ActionState.DEATH) return;
        if (!IsRaid && CheckCanMove() && Follower.IsLeftBehind(Transform, master.Transform))
        {
            ReturnToMaster(false, 0, 0);
            return;
        }
        if (!IsFree && Skills?.SkillCanMove != true) return;
        if (!IsRaid && !CheckCanMove()) Stay();
        else if (!Fight() && MeController!.MoveSpeed != 0 && !_meVo!.IsNoMove()) Walk(follower);
    }

    /// <summary>It strikes what comes within reach.</summary>
    private void Stay()
    {
        _currentTarget = null;
        if (MeController!.IsWalking) MeController.StopWalk(true);
        if (FindNearestEnemyInMapRange() is { } enemy) DoUseSkillToTarget(enemy);
    }

    private void Walk(Follower follower)
    {
        if (!IsFree && FindNearestEnemyInMapRange() is { } enemy)
        {
            GoToDest(enemy);
            return;
        }
        if (follower.Waited < WAIT_INTERVAL) return;
        if (!CheckCanMove())
        {
            if (MeController!.IsWalking) MeController.StopWalk(true);
        }
        else if (_currentTarget?.Controller == null) DoIdleLogic();
        else if (GoToDest(_currentTarget)) follower.Waited = 0;
        else Pet?.ClearPetTarget();
    }

    public void DoIdleLogic()
    {
        if (!IsRaid && Master is { } master) follower?.Follow(master);
    }

    public Vector3 GetCanGoDest() => Master is { } master && follower != null ? follower.SpotBehind(master.Transform) : Vector3.Zero;

    /// <summary>Puts the pet down beside its master, or at a place that the server has named.</summary>
    public void ReturnToMaster(bool sync, float x, float y)
    {
        if (IsRaid || Pet is not { } pet) return;
        if (sync) pet.Pos(x, y);
        if (Master is { } master)
        {
            if (!sync) Follower.Snap(pet, master.Transform);
            follower?.Settle(master.Transform);
        }
        SendPosition(Transform.Position.X, Transform.Position.Z, true);
        MeController!.StopWalk(true);
        pet.ClearPetTarget();
        if (_isMyPet) pet.ShowReliveEffect();
        EffectMgr.Instance.Clear(Skills);
        pet.talentSkillController?.AddAroundSkillEffect();
    }

    public void MoveTo(float x, float z)
    {
        MeController?.MoveTo(x, z, callback: null, isLookAt: false);
        SendPosition(x, z, false);
    }

    /// <summary>Tells where the pet goes, or where it has been put down. The same walk is not told twice.</summary>
    public void SendPosition(float x, float z, bool isMoment)
    {
        if (!needSendPosition || !isMoment && sent == new Vector2(x, z)) return;
        sent = new(x, z);
        MapMode.Instance.SendPetPosition(_meVo!.Id, (ushort)(x * Hundredths), (ushort)(z * Hundredths), isMoment);
    }
}

/// <summary>Pets speak while they think; a script may give them this to do it otherwise.</summary>
public partial class PetSpeakController : AiControllerBase;
