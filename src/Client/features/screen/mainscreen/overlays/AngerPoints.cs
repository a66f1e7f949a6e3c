namespace com.game.module.main;

/// <summary>Lets a spark rise where the player has felled a monster. Whoever hosts it gives it a root whose children each have a <see cref="TweenPlay"/>.</summary>
public sealed partial class AngerPoints : BaseView<AngerPoints>
{
    private TweenPlay[] seqPoints = [];

    protected override void Init()
    {
        seqPoints = [.. gameObject!.Children.Select(static child => child.Get<TweenPlay>()!)];
        foreach (var point in seqPoints)
        {
            point.onFinished.Add(() => point.Object.SetActive(false));
            point.Object.SetActive(false);
        }
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen<System.Numerics.Vector3>(RoleMode.Instance, RoleMode.UPDATE_MONSTER_ANGER, RoleModeDUWithParam);

    private void RoleModeDUWithParam(System.Numerics.Vector3 fallen)
    {
        if (Array.Find(seqPoints, static point => !point.Object.ActiveInWorld) is not { } free) return;
        if (Camera.Main is not { } scene || Camera.ForLayer(free.Object.Layer) is not { } screen) return;
        free.Transform.Position = screen.ScreenToWorld(scene.WorldToScreen(fallen));
        free.Transform.LocalPosition = free.Transform.LocalPosition with { Z = 0 };
        free.Object.SetActive(true);
        free.ResetToBeginning();
        free.Resume();
    }
}
