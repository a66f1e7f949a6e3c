using com.game.module.Trump;

namespace com.game.vo;

/// <summary>A magic treasure that fights beside its owner. It can be struck down, but only in a raid on a manor does it lose health.</summary>
public partial class TrumpVo : BaseRoleVo
{
    private const ulong Health = 1000;
    private const int TrainedAttributes = 4;

    private uint _sumtrain;

    /// <summary>Whose treasure it is.</summary>
    public PlayerVo? MasterVo;
    public PlayerDisplay? MasterDisplay;
    public ulong PlayerRoleId;

    /// <summary>Its place in the formation.</summary>
    public byte group, set;

    /// <summary>What the talent does at present: more damage by chance (1) or by charge (2), more attack for lost health, poison, mana.</summary>
    public float critRatio = 1;
    public int critType, attackByHurt, attackByHurtPer, poisonHurt;
    public uint addMasterMpRecover;
    public Dictionary<int, List<TrumpSpecialEffectVo>> trumpSpecialEffects = [];

    public ulong fight { get; set; }

    /// <summary>The attributes as the server knows them, when it has sent them.</summary>
    public PBaseAttr? attr { get; set; }

    public List<TrumpNormalSkillVo> normalSkillList { get; private set; } = [];

    /// <summary>The treasure itself. Skills and attributes follow it.</summary>
    public PTrump? pTrump
    {
        get;
        set
        {
            field = value;
            normalSkillList = value == null ? [] : TrumpLogic.CreateTrumpNormalSkillList(value);
            if (attr == null)
            {
                TrumpLogic.calcTrumpAllProperty(this);
                return;
            }
            setAttrByPBase(attr, true);
            fight = attr.fightPoint;
        }
    }

    public uint trumpId => pTrump?.trumpId ?? 0;
    public virtual uint talentSkill => 0;

    /// <summary>What training has brought in all.</summary>
    public uint sumTrain => _sumtrain != 0 ? _sumtrain
        : _sumtrain = (uint)(pTrump?.train.Take(TrainedAttributes).Sum(static trained => trained.val) ?? 0);

    /// <summary>Which of its looks the treasure has reached, from 0.</summary>
    public int resGrade => pTrump is { star: > 0 } trump ? (TrumpLogic.GetSysTrumpStarByID((int)trump.trumpId, trump.star)?.grade ?? 1) - 1 : 0;

    public SysTrumpVo? SysTrump => field ??= BaseDataMgr.instance.GetSysTrump(trumpId);
    public SysTrumpAdvance? SysAdvance => field ??= BaseDataMgr.instance.GetSysTrumpAdvance(trumpId);

    /// <summary>With what its talent adds for the health that it has lost.</summary>
    public override uint Att => base.Att + (uint)attackByHurt;

    public static uint long2int(ulong id) => (uint)id;

    /// <summary>Treasures bear no marks; for scripts that take one off.</summary>
    public void setUnEmbedMarks(ushort markId) { }

    /// <summary>Outside of a raid, any other value only tells everybody to look again.</summary>
    public override ulong CurHp
    {
        get => MapParser.Instance.IsZiFuFight ? base.CurHp : Health;
        set
        {
            if (value == CurHp) return;
            base.CurHp = MapParser.Instance.IsZiFuFight ? value : Health;
            var isMine = MasterVo != null && MasterVo.Id == MeVo.instance.Id;
            if (isMine) MeVo.instance.DataUpdate(MeVo.DataMyPetHpUpdate);
            var map = MapParser.Instance;
            if (map.MapVo is { type: not MapTypeConst.CITY_MAP } && MasterVo != null && (!isMine || map.IsZiFuFight)) DataUpdate(DATA_HP_UPDATE);
            if (Controller != null) Recover(Controller);
        }
    }

    /// <summary>Lets the talent count what was lost, and lifts a treasure that lies dead.</summary>
    private void Recover(ActionControler controller)
    {
        var lost = Hp > CurHp ? (float)(Hp - CurHp) * GameConst.PROB_FULL_F / Hp : 0;
        controller.trumpSkillController?.CheckAddAttackByHurt((uint)lost);
        if (CurHp == 0 || controller.ACTControler is not { State: ActionState.DEATH } actions) return;
        actions.SetImmediately("idel");
        controller.Me?.ShowFootShadow(true);
        controller.trumpSkillController?.AddAroundSkillEffect();
    }
}

/// <summary>A skill that a treasure has or can learn.</summary>
public class TrumpNormalSkillVo
{
    public uint id;
    public bool isOpen;

    public SysSkillBaseVo? skillInfo => field ??= BaseDataMgr.instance.GetSysSkillBaseVo(id);
}
