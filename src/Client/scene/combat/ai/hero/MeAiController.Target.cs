using System.Numerics;

namespace com.world.bases;

// The nearest monster shows its health and its name, and stands in a ring.
public partial class MeAiController
{
    private const float ReadsWithin = 10, RingScale = 0.6f, RingGlowSize = 2;
    private const int HeadSize = 18;
    private const string Ring = "20008", RingName = "FootEffect", RingGlow = "effect/fzw";

    public MonsterDisplay? TargetDisplay { get; set; }

    /// <summary>The nearest enemy close by, whatever a task wants.</summary>
    public new ActionDisplay? FindNearestEnemyInMapRange() => Skills?.Nearest(ReadsWithin, null, excludeNMustKill: true);

    public void ShowTargetInfo()
    {
        var nearest = FindNearestEnemyInMapRange();
        if (nearest == null) TargetDisplay?.HideMonsterNickName();
        // A target that has been out of sight, or has risen as another monster, has lost its marks.
        if (nearest is not MonsterDisplay { Controller: { } controler } monster || monster == TargetDisplay && monster.havInfo) return;
        TargetDisplay?.HideMonsterNickName();
        TargetDisplay = monster;

        var over = MonsterMgr.Instance.CreatePivot(monster).Transform;
        if (HudView.Instance?.AddItem("health", over, HudView.Type.Monster, HeadSize) is { } bar) monster.InitHealthView(controler.GoHealth = bar);
        if (HudView.Instance?.AddItem("monsterNickName", over, HudView.Type.Monster, HeadSize) is { } name)
            monster.InitMonsterNickName(controler.GoHeadInfo = name);
        ShowBossFootEffect(monster);
    }

    public void ShowBossFootEffect(MonsterDisplay monster)
    {
        if (monster.GoBase.Find(RingName) != null) return;
        var url = UrlUtils.GetMainEffectUrl(Ring);
        AssetManager.Instance.LoadAsset<SceneObject>(url, template =>
        {
            if (template != null) AddFootEffect(monster, SceneObject.Copy(template), RingScale, url);
        });
    }

    public void AddFootEffect(MonsterDisplay monster, SceneObject? effect, float scale, string url)
    {
        if (effect == null) return;
        if (!monster.havInfo || monster.effect.Exists)
        {
            effect.Destroy();
            return;
        }
        CommonEffectControler.DoGameObject(effect, url);
        monster.effect = effect;
        effect.Get<ParticleEmitter>(RingGlow)?.StartSize = RingGlowSize;
        effect.Name = RingName;
        effect.SetParent(monster.GoBase);
        effect.Transform.LocalPosition = default;
        effect.Transform.LocalRotation = Quaternion.Identity;
        effect.Transform.LocalScale = new(scale);
        effect.SetActive(true);
    }
}
