using com.game.module.Skill;
using com.game.module.Trump;
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>A magic treasure: in the scene it fights beside its master, in a panel it only stands there.</summary>
public partial class PetDisplay : ActionDisplay
{
    private const float SpeechTime = 4, BarTime = 2;
    private const string Recall = "999";

    /// <summary>The bar hides itself some time after each change.</summary>
    private bool needAutoHideHealth = true;

    /// <summary>All that moves the pet is there.</summary>
    public bool isLoading { get; private set; }

    /// <summary>Who hit the master last, who hit the pet, and whom the master attacks.</summary>
    public ActionDisplay? attackMasterDisplay, attackPetDisplay, masterAttackDisplay;

    public TrumpTalentSkillController? talentSkillController { get; private set; }

    public new BaseRoleVo? GetVo() => Vo as BaseRoleVo;

    public override SkillSynType GetSkillSynType() => SkillSynType.Pet;

    /// <summary>A pet for a panel, which owns it.</summary>
    public static PetDisplay? CreatePet(TrumpVo? vo)
    {
        if (vo == null) return null;
        vo.Type = DisplayType.PET_MODE;
        if (vo.SysAdvance is { } stage) DisplayCreater.DressMonster(vo, stage.trump, stage.trump_res);
        else if (vo.SysTrump is { } row) DisplayCreater.DressMonster(vo, row.model, row.trump_res[vo.pTrump?.grade ?? 0]);
        var display = new PetDisplay();
        display.SetVo(vo, true);
        return display;
    }

    public override void AddScript(SceneObject go)
    {
        if (Type == DisplayType.PET_MODE)
        {
            if (go.Get<BaseControler>() == null) Control(go.Add<BaseControler>());
            TakeBox(touchable: false);
            return;
        }
        if (go.Get<ActionControler>() != null) return;
        var controler = Control(go.Add<ActionControler>());
        Arm<PetAttackController, BeAttackedControllerBase>(controler);
        AddMoves<MoveControllerBase>(controler);
        AddAi<PetAiController>(controler);
        talentSkillController = controler.trumpSkillController = go.GetOrAdd<TrumpTalentSkillController>();
        talentSkillController.MeController = controler;
        TakeBox(touchable: false);
        GetVo()?.Controller = controler;
        Listen(GetVo(), MyDataUpdate);
        isLoading = true;
    }

    /// <summary>Ends what the pet has cast, and leaves.</summary>
    public override void Dispose()
    {
        EffectMgr.Instance.Clear(Controller?.SkillController);
        base.Dispose();
    }

    // ---- over the head -----------------------------------------------------------------------------------------------

    /// <summary>Adds the speech bubble, the bar where one is wanted, and the sign of a fallen pet.</summary>
    internal void AddHead(ActionControler controler)
    {
        if (HudView.Instance is not { } hud) return;
        var map = MapParser.Instance;
        var pivot = PointAt("pivot", Top + 0.3f).Transform;
        if (hud.AddItem("msg", pivot, HudView.Type.Pet, 18) is { } bubble)
        {
            controler.GoBossMsg = bubble;
            InitSpeakView(bubble);
        }
        var isOther = (Vo as TrumpVo)?.MasterVo != MeVo.instance;
        if ((map.MapVo?.type != MapTypeConst.CITY_MAP && isOther && !map.IsGuildRift || map.IsZiFuFight)
            && hud.AddItem("health", pivot, HudView.Type.Pet, 18) is { } bar)
        {
            InitHealthView(bar);
            controler.GoHealth = bar;
            SetHealthNeedHide(!map.IsZiFuFight);
        }
        if (hud.AddPetDeathHead(PointAt("PetDeathFollow", Top).Transform) is not { } sign) return;
        if (sign.Children is [var mark, ..])
        {
            var bounce = PositionTween.Begin(mark, 0.6f, System.Numerics.Vector3.Zero);
            (bounce.From, bounce.Style) = (new(0, 8, 0), PlayStyle.PingPong);
        }
        controler.GoDeath = sign;
        sign.SetActive(false);
    }

    public override void InitHealthView(SceneObject healthView)
    {
        base.InitHealthView(healthView);
        var isFoe = (Vo as TrumpVo)?.MasterVo is { } master && SkillMode.Instance.CheckEmenyByFightMode(MeVo.instance, master);
        SetGoHealthStyle(isFoe ? 0 : 1);
    }

    public void SetHealthNeedHide(bool boo)
    {
        needAutoHideHealth = boo;
        if (!boo && Controller?.GoHealth is { IsDestroyed: false } bar) bar.SetActive(true);
    }

    public void MyDataUpdate(int code)
    {
        if (code != BaseRoleVo.DATA_HP_UPDATE || !_healthSlider.Exists || GetVo() is not { } role) return;
        if (Type == DisplayType.PET)
        {
            ShowHealth();
            if (role.CurHp == 0)
            {
                HpViewHide();
                return;
            }
        }
        ShowBar(!role.isHide() && !NoBeFind);
        if (needAutoHideHealth) Timers.Replace(ref handler, BarTime, HpViewHide);
    }

    // ---- beside the master -------------------------------------------------------------------------------------------

    public void ReturnToMaster()
    {
        if (GetVo() is not { CurHp: > 0 } || Controller == null) return;
        Controller.ACTControler?.SetImmediately("idel");
        (Controller.AiController as PetAiController)?.ReturnToMaster(false, 0, 0);
        attackPetDisplay = null;
    }

    public void ClearPetTarget()
    {
        masterAttackDisplay = attackMasterDisplay = attackPetDisplay = null;
        (Controller?.AiController as PetAiController)?._currentTarget = null;
    }

    public void ShowReliveEffect()
    {
        if (GoBase.Exists) EffectMgr.Instance.CreateMainFollowEffect(Recall, GoBase);
    }

    /// <summary>Called while the pet thinks. All pets of the scene take turns.</summary>
    public void SpeakWord()
    {
        if (!_speakObject.Exists || MapMode.InStory || com.game.module.Guide.GuideModel.IsFirstGuideMap(MeVo.instance.mapId)) return;
        var mode = TrumpMode.Instance;
        if (mode.nextSpeak > Clock.Time) return;
        var isFirst = mode.nextSpeak == 0;
        mode.nextSpeak = Clock.Time + mode.GetPetSayInternal();
        if (!isFirst && mode.GetPetSay() is { Length: > 0 } line) Say(line, SpeechTime);
    }

    // Moments at which scripts may let pets speak

    public void SpeakCityWords() { }
    public void SpeakBossAppearWords() { }
    public void SpeakBossDeadWords() { }
    public void SpeakDeadWords() { }
    public void SpeakBadHurtWords() { }
}
