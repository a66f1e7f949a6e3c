using System.Collections;
using com.world.bases.consts;

namespace com.world.bases;

// From the loaded body to a monster that fights. Whoever is taken out meanwhile is never registered, and leaves the stage free.
public sealed partial class MonsterMgr
{
    private const float AiStartDelayTime = 1.5f, ShowTime = 2, BeforeTheFightOpens = 0.5f;

    private readonly Dictionary<MonsterDisplay, CoroutineTask> births = [];

    /// <summary>The monster whose arrival holds the stage: others that make a show of theirs wait.</summary>
    public string? lockKey { get; set; }

    /// <summary>Its model is there. Stories that make monsters of their own call this too.</summary>
    public void LoadMonsterCallBack(BaseDisplay display)
    {
        if (display is not MonsterDisplay { MonsterVo: { } kind } monster) return;
        if (MapParser.Instance.IsGuardMap) _pace.Postpone(delay);
        Face(monster, kind);
        if (kind.type is MonsterType.TRANSPARENT_MONSTER or MonsterType.TRANSPARENT_MONSTER_ATT) monster.isTransparent = true;
        if (kind.type is MonsterType.RUN_SUPER_MONSTER or MonsterType.CIRCLE_SHOOTER) monster.NoBeFind = true;
        monster.IsBorning = true;
        StopBirth(monster);
        births[monster] = CoroutineManager.StartCoroutine(BeBorn(monster, kind));
    }

    private static void Face(MonsterDisplay monster, SysMonsterVo kind)
    {
        if (kind.towards != 0) monster.GoBase.Transform.Rotation = Angles.FromEuler(new(0, kind.towards, 0)) * monster.GoBase.Transform.Rotation;
        else if (AppMap.Instance.me?.Controller is { } me) monster.ChangeDire(me.Transform.Position.X < monster.Vo!.X ? Directions.Left : Directions.Right);
        if ((uint)kind.id is MapTypeConst.WORLD_BOSS_MONSTER_ID or MapTypeConst.FirstFightMonsterId) monster.ChangeDire(Directions.Down);
    }

    private IEnumerator BeBorn(MonsterDisplay monster, SysMonsterVo kind)
    {
        if (monster.GoCloth is not { IsDestroyed: false } body) yield break;
        if (kind.id == MapTypeConst.GUARD_BOSS_MONSTER_ID) GuardMode.Instance.GuardBossBorn(monster.Monster, monster);
        if (kind.born_show == 1)
        {
            SoundMgr.Instance.StopAll();
            SoundMgr.Instance.PlaySceneAudio(MapControl.Instance.GetMapBackMusicName(MeVo.instance.mapId, 2), true);
            BattleView.Instance.ShowWaining();
            Show(monster, body, false);
            while (lockKey != null) yield return null;
            lockKey = monster.Key;
            yield return Wait.Seconds(ShowTime);
        }
        Show(monster, body, true);
        Ring(monster, kind.quality);
        if (kind.born_effect > 0) EffectMgr.Instance.CreateMainEffect($"{kind.born_effect}", monster.GoBase.Transform.Position);
        if (kind.quality == MonsterConst.TypeBoss) StatisLog.BossBorn();
        if ((uint)kind.id is MonsterConst.GoldTree or MonsterConst.DIGGER_BOX) monster.BoxCollider?.Enabled = true;
        AddHeadUp(monster, kind);
        AppMap.Instance.AddMonster(monster);
        MapMode.Instance.guajiCallback?.Invoke();
        monster.ReadyToUseAi(AiStartDelayTime);
        monster.Controller?.ACTControler?.SetState(ActionState.IDLE);
        if (!IsFightOpen) yield return Wait.Seconds(BeforeTheFightOpens);

        var isToldOf = false;
        MapControl.Instance.PlayMonsterBornStory(kind.id, () => isToldOf = true);
        while (!isToldOf) yield return null;
        EndBirth(monster);
    }

    private static bool IsFightOpen => BattleView.Existing is { IsOpened: true };

    private static void Show(MonsterDisplay monster, SceneObject body, bool isSeen)
    {
        body.SetActive(isSeen);
        monster.ShowFootShadow(isSeen);
    }

    private void EndBirth(MonsterDisplay monster)
    {
        births.Remove(monster);
        if (lockKey == null || lockKey == monster.Key)
        {
            lockKey = null;
            if (!MapMode.InStory && !MapControl.isCityMap && !IsFightOpen) CanSetAi = true;
        }
        if (monster is { Controller: not null, MonsterVo: { } kind }) GuideSkillOpen.Instance.CheckMonsterBorn(kind.id);
        monster.IsBorning = false;
    }

    private void StopBirth(MonsterDisplay monster)
    {
        if (births.Remove(monster, out var birth)) CoroutineManager.StopCoroutine(birth);
        if (lockKey != null && lockKey == monster.Key) lockKey = null;
    }

    // ---- what belongs to a monster -----------------------------------------------------------------------------------

    private const string BossRing = "20008", EliteRing = "20017", RingName = "FootEffect";

    /// <summary>Strong monsters stand in a ring of light.</summary>
    private static void Ring(MonsterDisplay monster, int quality)
    {
        var (effect, scale) = quality switch
        {
            MonsterConst.TypeBoss or MonsterConst.TypeFlash => (BossRing, 1),
            MonsterConst.TypeElite => (EliteRing, (monster.BoxCollider?.Size.X ?? 0) / 5 + 0.2f),
            _ => ("", 0f),
        };
        monster.GoBase.Find(RingName)?.Destroy(); // the body may have been a stronger one's before
        if (effect == "") return;
        var url = UrlUtils.GetMainEffectUrl(effect);
        AssetManager.Instance.LoadAsset<SceneObject>(url, template =>
        {
            if (template == null || !monster.GoBase.Exists || monster.GoBase.Find(RingName) != null) return;
            var ring = SceneObject.Copy(template, monster.GoBase);
            CommonEffectControler.DoGameObject(ring, url);
            ring.Name = RingName;
            ring.Transform.LocalPosition = default;
            ring.Transform.LocalRotation = System.Numerics.Quaternion.Identity;
            ring.Transform.LocalScale = new(scale);
            ring.SetActive(true);
        });
    }

    /// <summary>Where what a monster says hangs.</summary>
    public SceneObject CreatePivot(ActionDisplay display) => display.PointAt("pivot", display.Top + 0.3f);

    private void AddHeadUp(MonsterDisplay monster, SysMonsterVo kind)
    {
        if (monster.Controller is not { } controler || HudView.Instance is not { } hud) return;
        var over = CreatePivot(monster).Transform;
        if (!controler.GoBossMsg.Exists)
        {
            if (hud.AddItem("msg", over, HudView.Type.Monster, 18) is { } bubble) monster.InitSpeakView(controler.GoBossMsg = bubble);
            if (MapParser.Instance.isRedTower && hud.AddItem("monsterName", over, HudView.Type.Monster, 18) is { } name) monster.InitMonsterName(controler.GoName = name);
            if (kind is { quality: MonsterConst.TypeMonster, type: not MonsterType.TRANSPARENT_MONSTER })
                Hidden(controler.GoGTH = hud.AddItem("gantanhao", over, HudView.Type.Monster, 18));
        }
        else if (controler.GoName.Exists) // it has risen, perhaps under another name
        {
            monster.InitMonsterName(controler.GoName);
            controler.SetGoNameVisible(true);
        }
        if (kind.expire != 0 && !controler.GoLifeTime.Exists) Hidden(controler.GoLifeTime = hud.AddItem("lifeTime", over, HudView.Type.Monster, 18));

        static void Hidden(SceneObject? item) => item?.SetActive(false);
    }
}
