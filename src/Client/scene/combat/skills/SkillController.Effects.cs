using System.Numerics;

namespace com.world.bases;

// What is seen and heard of a cast: its effects, its bullets with their warnings, its sounds.
public partial class SkillController
{
    private const float WarnsAhead = 0.8f, HitVolume = 0.7f;
    private const int FirstSpeech = 22;

    private Action<SceneObject?>? fitToCaster;

    /// <summary>An effect at the caster, as large as the caster is.</summary>
    public void CreateSkillEffect(uint effectId, bool follow, bool canSwitch) => Show(new()
    {
        URL = UrlUtils.GetSkillEffectUrl($"{effectId}"), BasePosition = Transform.Position, EulerAngles = canSwitch ? Transform.Euler : default,
        Target = follow ? Object : null, NeedRotationForMain = follow && !canSwitch, CreatedCallback = fitToCaster ??= FitToCaster,
    });

    private void Show(Effect effect)
    {
        effect.SkillController = this;
        effect.NeedCache = true;
        EffectMgr.Instance.CreateSkillEffect(effect, false, IsHero);
    }

    private void FitToCaster(SceneObject? effect)
    {
        if (effect == null || IsDestroyed) return;
        effect.Transform.LocalScale = Transform.LocalScale;
        effect.Get<EffectControler>()?.ScaleParticles(Transform.LocalScale.X);
    }

    // ---- bullets -----------------------------------------------------------------------------------------------------

    private readonly record struct Pose(Vector3 Place, Vector3 Angles)
    {
        public static Pose Of(Transform body) => new(body.Position, body.Euler);
    }

    private void Shoot(SysSkillActionVo action, SysSkillBaseVo skill)
    {
        if (StartOfBullets(action) is not { } from) return;
        for (var i = 0; i < action.process_eff.Length; i++)
        {
            if (action.process_eff[i].Length <= 5) continue;
            var summon = action.call_monster.ElementAtOrDefault(i);
            if (summon != null) from = Pose.Of(summon is [_, _, 1, ..] && enemy != null ? enemy.GoBase.Transform : Transform);
            var bullet = Bullet(action, skill, i, from);
            if (summon is [var monster, var delay, ..])
            {
                bullet.callMonsterId = monster;
                bullet.callMonsterDelay = delay / Thousand;
            }
            var warning = action.warn_eff is [> 0 and var mark] ? WarningOf(bullet, (uint)mark) : null;
            Show(bullet);
            if (warning != null) Show(warning);
        }
    }

    /// <summary>Most start at the caster. Those that fall on the target need one.</summary>
    private Pose? StartOfBullets(SysSkillActionVo action)
    {
        if ((BulletType)action.BulletType != BulletType.Auto_Warning || action.call_monster.Length > 0) return Pose.Of(Transform);
        if (MapParser.Instance.NeedSyn && !IsHero && !IsHerosPet) return new(syncTargetPoint, Transform.Euler);
        return enemy == null ? null : Pose.Of(enemy.GoBase.Transform);
    }

    /// <summary>An entry holds: effect, delay, three offsets, turn, how far it rotates, and 1 for one that never turns.</summary>
    private Effect Bullet(SysSkillActionVo action, SysSkillBaseVo skill, int index, Pose from)
    {
        var (entry, kind) = (action.process_eff[index], (BulletType)action.BulletType);
        var bullet = new Effect
        {
            URL = UrlUtils.GetSkillEffectUrl(kind == BulletType.Link ? EffectId.Skill_Transparent_Bullet : $"{entry[0]}"), Id = (uint)entry[0],
            DelayTime = entry[1] / Thousand, BasePosition = from.Place, Offset = new Vector3(entry[2], entry[3], entry[4]) / Thousand,
            EulerAngles = from.Angles + new Vector3(0, entry[5], 0), RotateAngle = entry.ElementAtOrDefault(6), NeedRotationZero = entry.ElementAtOrDefault(7) == 1,
            IsBullet = true, BulletType = kind, EffectIndex = index, Speed = action.bullet_speed / Thousand, LastTime = action.bullet_last / Thousand,
            CheckInterval = action.CheckInterval / Thousand, Check_delay = action.check_delay / Thousand,
            MaxTravelDistance = action.BulletTravelDistance / Thousand, damage = new() { skillVo = skill, actionVo = action },
        };
        switch (kind)
        {
            case BulletType.FollowOwner or BulletType.Ray: bullet.Target = Caster!.GoCloth; break;
            case BulletType.Rotation when bullet.RotateAngle < 0: bullet.Speed = -bullet.Speed; break;
            case BulletType.Random_Warning: bullet.Offset = Scattered(index, action.process_eff.Length) with { Y = bullet.Offset.Y }; break;
            case BulletType.Ejection when bullet.Check_delay > 0: // it lands just as it strikes
                bullet.Speed = (enemy == null ? bullet.MaxTravelDistance : Vector3.Distance(Transform.Position, enemy.Place)) / bullet.Check_delay;
                break;
        }
        return bullet;
    }

    /// <summary>Evenly all round, each at any distance.</summary>
    private static Vector3 Scattered(int index, int count)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * index / count);
        return new Vector3(cos, 0, sin) * MathUtils.Random(1, 10);
    }

    private static Effect WarningOf(Effect bullet, uint mark) => new()
    {
        URL = UrlUtils.GetSkillEffectUrl($"{mark}"), Id = mark, BasePosition = bullet.BasePosition, EulerAngles = bullet.EulerAngles,
        Offset = bullet.Offset, EffectIndex = bullet.EffectIndex, DelayTime = bullet.DelayTime - WarnsAhead,
    };

    /// <summary>What a skill shows on whom it hits: a bullet its own effect, anything else one by chance.</summary>
    public static string? GetTargetEffectId(uint skillId, int index, bool isBullet) => RowsOf(skillId)?.Action.tar_eff is not { } effects ? null
        : isBullet && index >= 0 && index < effects.Length ? $"{effects[index]}" : AnyOf(effects);

    // ---- sounds ------------------------------------------------------------------------------------------------------

    /// <summary>The sounds of the cast, or with a result one of a hit.</summary>
    public void PlaySkillSound(SysSkillBaseVo skill, bool result)
    {
        foreach (var choice in result ? [skill.sound_hit] : skill.sound_id)
            if (choice.Length > 0) SoundMgr.Instance.PlaySkillAudio(GetRandSound(choice));
    }

    public string? PlayBeAttackedSound(uint skillId)
    {
        if (GetSoundHitPathByAttack(skillId) is not { Length: > 0 } sounds) return null;
        var sound = GetRandSound(sounds);
        SoundMgr.Instance.PlaySkillAudio(sound, 0, HitVolume);
        return sound;
    }

    public uint[]? GetSoundHitPathByAttack(uint skillId) => BaseDataMgr.instance.GetSysSkillBaseVo(skillId)?.sound_hit;

    public string GetRandSound(uint[] sounds) => AnyOf(sounds);

    public void PlayAssassinSkillSpeech(int slot)
    {
        if (SpeechMgr.Instance.IsAssassinSpeech && slot is >= Attack1 and <= Skill4) SpeechMgr.Instance.PlaySpeech(FirstSpeech + slot);
    }

    private static string AnyOf(uint[] ids) => ids.Length == 0 ? "" : $"{ids[MathUtils.Random(ids.Length)]}";
}
