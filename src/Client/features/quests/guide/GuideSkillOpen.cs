/*
 * Tells by level which skills are open and sets off the lessons on them. CheckEnterScene and
 * CheckMonsterBorn turn to BattleSkillsView in the dungeon that belongs to a skill, and
 * CheckShowGuide winds up a lesson that waits. SetSkillOpen writes a stored record that
 * IsSkillOpen does not read, so the two can differ. The last methods find, approach and measure
 * enemies for the scripts.
 */
using System.Numerics;
using com.world.path;

namespace com.game.module.Guide;

/// <summary>When the four skills open, and the lessons about them in the first dungeons.</summary>
public sealed partial class GuideSkillOpen : Singleton<GuideSkillOpen>
{
    public const uint skill2OpenMapId = 20012, skill3OpenMapId = 20022, skill4OpenMapId = 20023;

    private const int NoLesson = -1, Buttons = 6;
    private const float FarthestEnemy = 1000;

    private static readonly (int Skill, uint Map)[] Lessons = [(2, skill2OpenMapId), (3, skill3OpenMapId), (4, skill4OpenMapId)];

    /// <summary>
    /// One object serves each call of IsSkillCover, which fills it anew, so its contents hold only
    /// for the call under way.
    /// </summary>
    private readonly Damage damage = new();

    /// <summary>The lesson that waits between two waves of the first fight.</summary>
    public int guideSkillId { get; set; } = NoLesson;

    private static MeControler? Hero => AppMap.Instance.me?.Controller as MeControler;

    /// <summary>
    /// An index outside 1 to 4 gives 0, so IsSkillOpen holds for it from level 0 on.
    /// </summary>
    public int GetSkillOpenLevel(int index) => index switch { 1 => 4, 2 => 8, 3 => 12, 4 => 18, _ => 0 };

    public bool IsSkillOpen(int index) => MeVo.instance.Level >= GetSkillOpenLevel(index);

    /// <summary>Only for the record: the level decides.</summary>
    public void SetSkillOpen(int index, bool value) => LocalVarManager.SetInt("Guide_SkillOpen" + index, value ? 1 : 0);

    public void CheckEnterScene(uint mapId)
    {
        foreach (var (skill, map) in Lessons.AsSpan(..^1)) // the last one waits for the monsters
            if (map == mapId && !IsSkillOpen(skill)) BattleSkillsView.Instance.ShowSkillGuide(skill);

        var here = MeVo.instance.mapId;
        if (!GuideModel.IsFirstGuideMap(here) && !IsSkillOpen(1)) SetSkillOpen(1, true);
        if (!CopyPointMode.Instance.bCopyInfoComplete) return;
        // Records whether the skill's map has a star, but only where this differs from what the
        // level says. With a star on 20012 at level 5, true differs from false and skill 2 is
        // recorded as open; with none at level 8 it is recorded as closed. The map the player is
        // on is left out.
        foreach (var (skill, map) in Lessons)
            if (map != here && CopyPointMode.Instance.GetStarNum(map) >= 1 != IsSkillOpen(skill)) SetSkillOpen(skill, !IsSkillOpen(skill));
    }

    [At(EnterScene.SkillOpenGuide)]
    public void ChangeSceneOk()
    {
        GuideView.Existing?.CloseView(); // or its mask would stay while nobody knows of it
        GuideModel.Instance.IsShowGuide = false;
        // The records are wiped only in phase 1 of the first map, and only below level 4.
        if (!GuideModel.IsFirstGuideMap(MeVo.instance.mapId) || MapParser.Instance.Phase != 1) return;
        for (var index = 0; index < Buttons; index++) SetSkillOpen(index, false);
    }

    /// <summary>For scripts to fill.</summary>
    public void CheckStartStage() { }

    public void CheckMonsterBorn(int typeId)
    {
        var (skill, map) = Lessons[^1];
        if (MapParser.Instance.MapId == map && !IsSkillOpen(skill)) BattleSkillsView.Instance.toShowSkill = skill;
    }

    public void CheckShowGuide()
    {
        if (guideSkillId < 0) return;
        Hero?.StopWalk(true);
        BattleSkillsView.Instance.ShowSkillGuide(-1);
        MapMode.DisableInput = false;
        Hero?.GuidePos = Vector3.Zero;
        MapControl.Instance.RefreshMonster();
        // Back to -1, so further calls return at once until another lesson is set.
        guideSkillId = NoLesson;
    }

    /// <summary>The first wound at level 9 or 10 is the moment to tell of the pet's talent.</summary>
    public void ShowTalentSkill()
    {
        var (me, guides) = (MeVo.instance, GuideScriptManager.Instance);
        if (me.Level is not (9 or 10) || me.CurHp >= me.Hp || guides.GetGuideFlag(GuideType.GuidePetTalentSkill)) return;
        // Set before the script begins, so that further wounds do not start it again.
        guides.SetGuideFlag(GuideType.GuidePetTalentSkill, true);
        guides.BeginScript(GuideType.GuidePetTalentSkill);
    }

    // ---- for lessons that scripts give ---------------------------------------------------------------------------------

    /// <summary>Where a lesson of the first map is held.</summary>
    public Vector3 GetGuidePos(int skillId) => skillId switch
    {
        0 => new(10.26719f, 0, 13.37846f),
        4 => new(15.245222f, 0, 12.133952f),
        5 => new(15.245222f, 0, 19.601f),
        6 => new(15.245222f, 0, 25.201284f),
        7 => new(14.622968f, 0, 32.66833f),
        _ => Vector3.Zero,
    };

    /// <summary>
    /// Null without a hero or when no living enemy is nearer than 1000. The test for a Controller
    /// must stay ahead of Away, which relies on it.
    /// </summary>
    public ActionDisplay? FindNearestEnemyInMapRange() => Hero?.SkillController?.GetEnemyDisplay(null, false)
        .Where(static enemy => enemy is { Controller: not null, Vo: BaseRoleVo { CurHp: > 0 } } && Away(enemy) < FarthestEnemy).MinBy(Away);

    public void MoveToAttackRange(ActionDisplay enemyDisplay)
    {
        if (Hero is { ACTControler.State: ActionState.IDLE or ActionState.SKILL2 } hero && hero.isCanMove())
            AutoRoad.TryMoveTo(hero, enemyDisplay.GoBase.Transform.Position);
    }

    /// <summary>Whether the hero's skill would reach the enemy from here.</summary>
    public bool IsSkillCover(ActionDisplay enemy, int skillIndex)
    {
        if (Hero?.SkillController?.RowAt(skillIndex) is not { } skill || BaseDataMgr.instance.GetSysSkillActionVo(skill.skill_group) is not { } action)
            return false;
        damage.skillVo = skill;
        damage.actionVo = action;
        damage.transform = Hero.Transform;
        damage.checkedTime = 0;
        // A bullet needs only the distance, with mon_spacing in thousandths: 5000 reaches enemies
        // less than 5 away. Other skills go to the damage check, told to leave direction out.
        return action.IsBullet
            ? Away(enemy) < skill.mon_spacing * 0.001f : DamageCheck.Instance.IsSkillCovered(damage, Hero.Transform, enemy, dontCheckDir: true);
    }

    private static float Away(ActionDisplay enemy) => Vector3.Distance(enemy.Controller!.Transform.Position, Hero!.Transform.Position);
}
