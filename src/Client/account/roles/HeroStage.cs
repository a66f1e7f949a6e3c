namespace com.game.account;

/// <summary>Shows the hero of a calling on a place of a panel, armed and at ease. It turns slowly, or as the player drags it.</summary>
public sealed class HeroStage : Component
{
    private const string Hand =
        "Bip001/Bip001 Pelvis/Bip001 Spine/Bip001 Spine1/Bip001 Neck/Bip001 R Clavicle/Bip001 R UpperArm/Bip001 R Forearm/Bip001 R Hand/weapon_hand";
    private const float TurnPerStep = 0.4f, Facing = 180, Size = 212;

    private SceneObject? hero;

    /// <summary>Brings the hero of the job, if it is not there yet, and lets it face the player.</summary>
    public void Show(int job)
    {
        Transform.LocalEuler = new(0, Facing, 0);
        if (hero != null) return;
        var model = BaseDataMgr.instance.GetSysRoleBaseInfo((uint)job)?.Model ?? $"10000{job}";
        AssetManager.Instance.LoadAsset<SceneObject>($"Model/Role/{model}/Model/{model}.assetbundle", body => Enter(body, job), isFast: true);
    }

    protected override void OnStep()
    {
        Transform.Turn(new(0, TurnPerStep, 0));
        Transform.Position = Transform.Position with { Z = 0 }; // the panel may lie at any depth, the stage does not
    }

    private void Enter(SceneObject? body, int job)
    {
        if (body == null || hero != null || IsDestroyed) return;
        hero = SceneObject.Copy(body, Object);
        hero.Transform.LocalPosition = default;
        hero.Transform.LocalScale = new(Size);
        hero.SetLayer(Layers.LowUI);
        hero.Get<ClipAnimation>()?.Play("idel_city");
        AssetManager.Instance.LoadAsset<SceneObject>($"Model/Weapon/{job}0001.assetbundle", weapon =>
        {
            if (weapon != null && hero.Exists && hero.Find(Hand) is { } hand) SceneObject.Copy(weapon, hand).SetLayer(Layers.LowUI);
        });
    }
}
