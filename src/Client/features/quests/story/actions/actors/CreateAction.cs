using System.Numerics;

namespace com.game.module.Story;

/// <summary>Puts an NPC or a monster on the stage under a name. Both are monsters to the scene; only one with AI outlasts the story.</summary>
public partial class CreateAction : LastingAction
{
    public const string RESOURCE_NPC = "npc", RESOURCE_MONSTER = "monster", RESOURCE_MONSTER_AI = "monsterAI";

    /// <summary>Scripts count headings on the screen, which is turned against the world.</summary>
    internal const int ScreenTurn = 45;

    private const float FadeIn = 0.1f, FadeOut = 0.15f, FadeOutPace = 0.1f;
    private const int FadeOutSteps = 7, ExtrasJob = 10, ExtrasHealth = 100000;

    private static uint _monsterCreatedNo;

    protected string? resourceType;
    protected uint monsterId;

    private Vector3 target;
    private int dir;
    private bool followMe, isAI, isRemoved;
    private float _modelAlpha;

    /// <summary>The NPC that is fading in.</summary>
    private BaseDisplay? currentDisplay;

    public string? CreateId { get; protected set; }

    /// <summary>Its row among the NPCs or the monsters.</summary>
    public uint SysRoleId { get; protected set; }

    /// <summary>Its key in the scene.</summary>
    public string MonsterId => $"{monsterId}";

    public bool IsMonster => resourceType is RESOURCE_MONSTER or RESOURCE_MONSTER_AI;
    public SceneObject? Bust { get; private set; }
    public uint MonsterCreatedNo => ++_monsterCreatedNo;

    public virtual BaseDisplay? Display => monsterId == 0 ? null : AppMap.Instance.GetMonster(MonsterId);

    public string Name => (IsMonster ? MonsterRow?.name : NpcRow?.name) ?? "";

    public string? bustUrl => resourceType switch
    {
        RESOURCE_NPC when NpcRow is { } npc => UrlUtils.npcBustUrl(npc.halfImgSprite, npc.model_url),
        RESOURCE_MONSTER when MonsterRow is { } monster => UrlUtils.monsterBustUrl($"{monster.res}"),
        _ => null,
    };

    private SysNpcVo? NpcRow => BaseDataMgr.instance.GetNpcVoById(SysRoleId);
    private SysMonsterVo? MonsterRow => BaseDataMgr.instance.getSysMonsterVo(SysRoleId);

    public override void ParseNode(XMLNode node)
    {
        CreateId = node.Attribute("id");
        SysRoleId = node.Value<uint>("resourceId");
        target = Middle(node, "target");
        dir = node.Value<int>("dir") - ScreenTurn;
        followMe = node.Flag("follow");
        isAI = node.Attribute("resourceType") == RESOURCE_MONSTER_AI;
        resourceType = isAI ? RESOURCE_MONSTER : node.Attribute("resourceType");
    }

    public override void Run()
    {
        if (IsMonster ? MonsterRow == null : NpcRow == null)
        {
            GiveUp($"there is no {resourceType} {SysRoleId}");
            return;
        }
        AwaitModel($"{resourceType} {SysRoleId}");
        try
        {
            if (IsMonster) DisplayCreater.CreateMonster(Record());
            else DisplayCreater.CreateNpcToMonster(Record());
        }
        catch (Exception error) { GiveUp("CreateAction error, exception is: " + error); }
    }

    public override void Update()
    {
        if (finished || currentDisplay == null) return;
        _modelAlpha = Math.Min(1, _modelAlpha + FadeIn);
        ModelEffectManager.ChangeAlpha(currentDisplay.GoBase, _modelAlpha);
        if (_modelAlpha == 1) Finish();
    }

    public override void Clear()
    {
        base.Clear();
        Remove();
    }

    public void BustLoaded(SceneObject? bustObj)
    {
        if (bustObj == null) return;
        Bust = bustObj;
        bustObj.SetActive(false);
        bustObj.Transform.Position = View.RightNPCSprite.Transform.Position;
        bustObj.Transform.LocalScale = new Vector3($"{SysRoleId}" == NPCBustMgr.SpecialNPCId ? 1 : -1, 1, 1) * NPCBustMgr.ZoomFactor;
    }

    public virtual void Remove()
    {
        Bust?.SetActive(false);
        if (isAI || isRemoved || Display is not { } actor) return;
        isRemoved = true;
        Camera.Main?.Get<StoryCameraMove>()?.LetGoOf(actor.GoBase);
        if (IsMonster) MonsterMgr.Instance.RemoveMonster(MonsterId);
        else FadeAway(actor);
    }

    private MonsterVo Record()
    {
        monsterId = MonsterCreatedNo + SysRoleId * (IsMonster ? 64u : 32u);
        var vo = new MonsterVo { isStoryNpc = !IsMonster, monsterId = SysRoleId, Id = monsterId, Name = $"{resourceType}_{SysRoleId}" };
        vo.X = target.X;
        vo.Y = target.Z;
        vo.ModelLoadCallBack = isAI ? FighterLoaded : ExtraLoaded;
        if (isAI)
        {
            MapMode.Instance.GetMonsterBaseAttr(vo);
            vo.CurHp = vo.Hp = MonsterRow!.hp;
            return vo;
        }
        vo.job = ExtrasJob;
        vo.CurHp = ExtrasHealth;
        vo.NoAi = true; // its body keeps its AI: the next monster of the kind may get that body
        vo.AttPMin = vo.AttPMax = vo.AttMMin = vo.AttMMax = 1;
        return vo;
    }

    private void ExtraLoaded(BaseDisplay display)
    {
        display.ChangeAngle(dir);
        display.Controller?.AiController?.SetAi(false);
        MonsterMgr.Instance.CreatePivot((ActionDisplay)display);
        if (IsMonster) Finish();
        else ModelEffectManager.ChangeAlpha((currentDisplay = display).GoBase, 0);
    }

    private void FighterLoaded(BaseDisplay display)
    {
        MonsterMgr.Instance.LoadMonsterCallBack(display);
        display.ChangeAngle(dir);
        if (followMe && display.Controller is { AiController: MonsterAiController ai } body)
        {
            var follower = body.Object.GetOrAdd<MonsterFollowPlayerController>();
            follower.monsterAi = ai;
            follower.playerVo = MeVo.instance;
        }
        Finish();
    }

    private void FadeAway(BaseDisplay npc)
    {
        npc.NoBeFind = true;
        var alpha = 1f;
        Timers.Repeat(0, FadeOutPace, FadeOutSteps, () =>
        {
            if (Display != npc) return; // gone with its map
            ModelEffectManager.ChangeAlpha(npc.GoBase, Math.Max(0, alpha -= FadeOut));
            if (alpha <= 0) MonsterMgr.Instance.RemoveMonster(MonsterId);
        });
    }
}
