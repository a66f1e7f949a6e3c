/*
 * Keeps a list of links, one for each tied enemy, and works on it in every late step: it ties new
 * enemies, ends links whose enemy is dead or too far, follows the caster and stretches the beams.
 * Beams are ordered from EffectMgr and arrive later through a callback, so a link can be without
 * one. CheckDamage passes a blow to each link in turn. Links leave the list through End, which
 * also ends the beam and its sound.
 */
using System.Numerics;

namespace com.world.bases;

/// <summary>One enemy that a caster is tied to.</summary>
public sealed class LinkData
{
    /// <summary>The beam, once it has come.</summary>
    public SceneObject? effectObj;
    public ActionDisplay? actionDisplay;
    public bool hasShowAttackedSound;
    public string? lastAttackedSoundId;
}

/// <summary>Ties a caster to the enemies near it with beams, for as long as the skill's effect lives. Each of its blows strikes all of them.</summary>
public sealed class LinkSkill : Component
{
    [NotStored] public readonly List<LinkData> linkActionDisplays = [];
    [NotStored] public Effect effect = new();
    public int maxNum;

    /// <summary>While it has room for another link it looks round in every frame.</summary>
    [OfPlayer] private static readonly List<ActionDisplay> Enemies = [];

    public int curNum => linkActionDisplays.Count;

    /// <summary>
    /// Compared with squared distances, which saves the root: a reach of 8 gives 64.
    /// </summary>
    private float ReachSquared => effect.MaxTravelDistance * effect.MaxTravelDistance;

    protected override void OnLateStep()
    {
        if (curNum < maxNum && effect.SkillController.Exists) Tie(effect.SkillController);
        // Runs backwards because End takes the link out of the list. What remains has a living
        // enemy, on which the stretching below relies.
        for (var i = linkActionDisplays.Count - 1; i >= 0; i--)
            if (!IsAlive(linkActionDisplays[i].actionDisplay, out var distance) || distance > ReachSquared) End(linkActionDisplays[i]);
        if (effect.SkillController?.MeController is not { IsDestroyed: false } caster) return;
        Transform.Position = caster.Transform.Position;
        foreach (var link in linkActionDisplays)
            if (link.effectObj.Exists) Stretch(link.effectObj, link.actionDisplay!.GoBase.Transform.Position);
    }

    private void Tie(SkillController caster)
    {
        foreach (var enemy in caster.Gather(Enemies, null, false))
        {
            if (curNum >= maxNum) return;
            if (IsTied(enemy) || !IsAlive(enemy, out var distance) || distance >= ReachSquared) continue;
            var beam = new Effect
            {
                URL = UrlUtils.GetSkillEffectUrl($"{effect.Id}"), BasePosition = effect.BasePosition, Offset = effect.Offset,
                AutoDestroy = effect.AutoDestroy, NeedCache = effect.NeedCache,
            };
            // The link is listed before its beam is ordered, so an enemy whose beam is still
            // queued counts as tied and against maxNum, and isn't ordered again in the next frame.
            SetCreateCallback(beam, enemy);
            EffectMgr.Instance.CreateSkillEffect(beam, false, false);
        }
    }

    private bool IsTied(ActionDisplay enemy)
    {
        foreach (var link in linkActionDisplays)
            if (link.actionDisplay == enemy) return true;
        return false;
    }

    private bool IsAlive(ActionDisplay? enemy, out float distanceSquared)
    {
        var isAlive = enemy is { GoBase.IsDestroyed: false, Vo: BaseRoleVo { CurHp: > 0 } };
        // The distance is 0 for a dead enemy, so it means something only when the result is true.
        distanceSquared = isAlive ? Vector3.DistanceSquared(Transform.Position, enemy!.GoBase.Transform.Position) : 0;
        return isAlive;
    }

    /// <summary>Adds a link, which takes the beam when that has come.</summary>
    public void SetCreateCallback(Effect beam, ActionDisplay enemy)
    {
        var link = new LinkData { actionDisplay = enemy };
        linkActionDisplays.Add(link);
        // When the beam has played out only the reference goes; the link stays, and the enemy
        // still counts as tied.
        beam.PlayedCallback = () => link.effectObj = null;
        beam.CreatedCallback = made =>
        {
            link.effectObj = made;
            // No beam came, or the link ended while the beam was under way. End then drops the
            // link, or clears the late beam that nobody would hold; effectObj must be set before
            // this.
            if (made == null || !linkActionDisplays.Contains(link)) End(link);
        };
    }

    /// <summary>The child "target" marks how long the beam was drawn.</summary>
    private void Stretch(SceneObject beam, Vector3 to)
    {
        // The beam is kept level by giving the target the beam's own height. If "target" lies at Z
        // 5 and the enemy is 10 away, the Z scale becomes 2. Without a positive mark the scale
        // stays as it was.
        var from = beam.Transform.Position = Transform.Position;
        beam.Transform.LookAt(to with { Y = from.Y });
        if (beam.Children is [var copy, ..] && copy.Find("target")?.Transform.LocalPosition.Z is > 0 and var length)
            beam.Transform.LocalScale = new(1, 1, Vector3.Distance(from, to with { Y = from.Y }) / length);
    }

    /// <summary>Always false: the effect does not end by a hit.</summary>
    public bool CheckDamage(Damage damage, int index, bool isBullet)
    {
        // Count and caster are read again on each turn, since a blow may end links or the effect.
        for (var i = 0; i < linkActionDisplays.Count && effect.SkillController is { } caster; i++)
        {
            if (linkActionDisplays[i] is not { actionDisplay: { GoBase.IsDestroyed: false } enemy } link) continue;
            damage.transform = enemy.GoBase.Transform;
            // The lock aims this blow at the linked enemy, and is taken off again before the next
            // link.
            damage.LockEnemy = enemy;
            var hasHit = caster.CheckDamage(damage, index, isBullet, link.hasShowAttackedSound);
            damage.LockEnemy = null;
            if (!hasHit || link.hasShowAttackedSound || damage.skillVo?.skill_group is not (>= SkillConst.YAOHU_SHS_GROUP1 and <= SkillConst.YAOHU_SHS_GROUP3)) continue;
            link.hasShowAttackedSound = true;
            // Only the player's own sound is noted, so that End can stop it with the link.
            if (caster.MeController?.Me?.Vo == MeVo.instance) link.lastAttackedSoundId = SoundMgr.Instance.lastSkillSoundId;
        }
        return false;
    }

    public void Clear()
    {
        while (linkActionDisplays is [.., var last]) End(last);
    }

    private void End(LinkData link)
    {
        // Removed first, so that callbacks run by clearing the beam no longer find the link.
        linkActionDisplays.Remove(link);
        if (link.effectObj?.Get<EffectControler>() is { } beam) beam.Clear(true);
        else link.effectObj?.Destroy();
        if (link.lastAttackedSoundId is { } sound) SoundMgr.Instance.Stop(sound, false);
        link.effectObj = null;
        link.lastAttackedSoundId = null;
    }

    /// <summary>
    /// Being disabled is final: the component goes, and OnDestroy ends the links that are left.
    /// </summary>
    protected override void OnDisable() => Destroy();

    protected override void OnDestroy() => Clear();
}
