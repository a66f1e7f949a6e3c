using System.Collections;

namespace com.world.bases;

/// <summary>A monster, and NPCs that move and fight like one. The other parts of the class hold its health bar and what it says.</summary>
public partial class MonsterDisplay : ActionDisplay
{
    private bool _isTransparent;

    public DisplayVo? _displayVo => Vo;

    /// <summary>The monster's kind.</summary>
    public SysMonsterVo? MonsterVo => Monster?.MonsterVO;

    public MonsterVo? Monster => Vo as MonsterVo;

    public override SkillSynType GetSkillSynType() => SkillSynType.Monster;

    public override void SetVo(DisplayVo vo, bool reset)
    {
        base.SetVo(vo, reset);
        if (MonsterVo is { } kind) GoBase.Transform.LocalScale = new(kind.model_radio * 0.01f);
    }

    /// <summary>Takes the kind's rested display, or makes one.</summary>
    public static MonsterDisplay CreateMonster(MonsterVo vo)
    {
        if (vo.MonsterVO is { } kind && MonsterMgr.TryGetMonCache(kind) is { } rested)
        {
            rested.Rise(vo);
            return rested;
        }
        var display = new MonsterDisplay();
        if (!vo.isRobot && vo.MonsterVO is { } row)
        {
            vo.ModelID = $"{row.res}";
            vo.ClothUrl = UrlUtils.monsterModeUrl(vo.ModelID, row.model_url);
            vo.Mapping = UrlUtils.monsterMappingUrl(vo.ModelID, row.print, row.model_url);
            if (row.weapon != 0) vo.WeaponId = (uint)row.weapon;
        }
        display.SetVo(vo, true);
        return display;
    }

    /// <summary>Shows an NPC that is to move and fight.</summary>
    public static MonsterDisplay CreateNpcToMonster(MonsterVo vo)
    {
        var display = new MonsterDisplay();
        var npc = BaseDataMgr.instance.GetNpcVoById(vo.monsterId);
        if (npc != null) DisplayCreater.DressNpc(vo, npc);
        display.SetVo(vo, true);
        if (npc != null) display.GoBase.Transform.LocalScale = new(npc.model_ratio * 0.01f);
        return display;
    }

    /// <summary>A rested monster begins another life with its body and all that moves it.</summary>
    private void Rise(MonsterVo vo)
    {
        GoBase.SetActive(false);
        var last = Vo as BaseRoleVo;
        SetVo(vo, false);
        IsUsing = true;
        isTransparent = false; // kinds that look alike may differ in who finds them
        NoBeFind = false;
        if (Controller is ActionControler controler)
        {
            vo.Controller = controler;
            controler.StopWalk(true);
            controler.ACTControler?.SetImmediately("idel");
            controler.SkillController?.Init(); // kinds that look alike may fight differently
            controler.AiController?.Reset();
            controler.MoveController?.Reset();
        }
        if (last != null)
        {
            vo.DataUpdatedHandler = last.DataUpdatedHandler;
            last.DataUpdatedHandler = new();
        }
        if (Controller != null) Listen(vo, MyDataUpdate);
        GoBase.SetActive(true);
        vo.ModelLoadCallBack?.Invoke(this);
    }

    /// <summary>In a panel a monster needs nothing that moves it.</summary>
    public override void AddScript(SceneObject go) { }

    /// <summary>Gives the monster all that moves it, one part in a frame: monsters come in packs.</summary>
    public IEnumerator YieldAddScript(SceneObject go)
    {
        yield return null;
        if (!go.Exists || go.Get<ActionControler>() != null) yield break;
        var controler = Control(go.Add<ActionControler>());
        Action[] steps =
        [
            () => SetPace(controler),
            () => AddSkills(controler),
            () => HearClips(controler),
            () => AddMoves<MoveControllerBase>(controler),
            () => (controler.AttackController = go.GetOrAdd<MonsterAttackController>()).MeController = controler,
            () => (controler.BeAttackedController = go.GetOrAdd<MonsterBeAttackedController>()).meController = controler,
            () => go.GetOrAdd<MonsterDeathController>().MeController = controler,
            () => AddAi<MonsterAiController>(controler),
            () => TakeBox(touchable: true),
            () =>
            {
                Monster?.Controller = controler;
                Listen(Monster, MyDataUpdate);
            },
        ];
        foreach (var step in steps)
        {
            yield return null;
            if (!GoBase.Exists || Controller != controler) yield break;
            step();
        }
    }

    private void SetPace(ActionControler controler)
    {
        if (MonsterVo?.speed is not [var speed, .. var more]) return;
        controler.ChangeSpeed(speed);
        if (more is [> 0 and var steps, ..]) controler.SetMoveAvartarSpeed(speed / (float)steps);
    }

    public void ReadyToUseAi(float delayTime) => Timers.After(delayTime, UseAi);

    public void UseAi() => Controller?.AiController?.SetAi(true);

    /// <summary>Some monsters lie in wait where nobody can see or find them.</summary>
    public bool isTransparent
    {
        get => _isTransparent;
        set
        {
            if (_isTransparent == value) return;
            _isTransparent = NoBeFind = value;
            if (!GoBase.Exists) return;
            GoBase.SetLayer(value ? Layers.Transparent : Layers.Default);
            if (!value) CheckHide(); // its record may want it hidden all the same
        }
    }

    public override void CheckHide()
    {
        if (isTransparent) setVisible(false, true);
        else base.CheckHide();
    }
}
