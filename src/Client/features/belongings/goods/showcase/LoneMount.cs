namespace com.game.module.Goods;

/// <summary>A mount for a panel. Mounts only come with a rider, so the player's figure sits on it unseen.</summary>
public sealed class LoneMount : LoneGear
{
    public LoneMount(uint mountId, byte grade, Action<SceneObject> ready)
    {
        IsCheckShowMount = false;
        CreateRole(MeVo.instance.job, 0, 0, 0, 0, 0, 0, root =>
        {
            ready(root);
            Hide(GoCloth!.Children.Where(static part => part.ActiveSelf));
            MountMode.Instance.DoMountRadio(mountId, Vo!);
            ChangeMount(mountId, grade, 0, Vo!.MountRatio);
        }, needSetAngles: false);
    }
}
