namespace com.game.module.Recharge;

/// <summary>A weapon for a panel, in the hand of the player's figure, of which only the bones are there.</summary>
public sealed class LoneWeapon : RoleDisplay
{
    private const string Bones = "Bip001";

    private SceneObject[] hidden = [];

    public LoneWeapon(uint weaponId, Action<SceneObject> ready) => CreateRole(MeVo.instance.job, weaponId, 0, 0, 0, 0, 0, root =>
    {
        ready(root);
        hidden = [.. GoCloth!.Children.Where(static part => part is { ActiveSelf: true, Name: not Bones })];
        foreach (var part in hidden) part.SetActive(false);
    }, needSetAngles: false);

    public override void Dispose()
    {
        foreach (var part in hidden) part.SetActive(true); // the body serves somebody else next
        hidden = [];
        base.Dispose();
    }
}
