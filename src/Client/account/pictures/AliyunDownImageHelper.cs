using System.Collections;

namespace com.game.account;

/// <summary>
/// Shows another player's picture on its widget while that is on screen: the copy on this machine, fetched first in the widget's size when
/// there is none.
/// </summary>
public sealed class AliyunDownImageHelper : Component
{
    private const float LookEvery = 1, Beyond = 0.1f;

    private Picture texture = null!;
    private Texture? placeholder;
    private string? path, loadUrl;
    private bool visible, isAdd;
    private double upDateTime;

    /// <summary>Puts a picture on a widget. A name that is no plain file name leaves the placeholder.</summary>
    public static void LoadImage(string fileName, Picture texture)
    {
        var helper = texture.Object.GetOrAdd<AliyunDownImageHelper>();
        helper.ClearCache();
        helper.placeholder ??= texture.Texture;
        helper.texture = texture;
        helper.path = PictureNames.PathOf(fileName);
        texture.Texture = helper.placeholder;
        if (helper.visible) helper.LoadImage();
    }

    private string Sized => $"{path}_{texture.Width}_{texture.Height}";

    public void LoadImage()
    {
        if (path != null) Routines.Start(this, Load(mayFetch: true));
    }

    private IEnumerator Load(bool mayFetch)
    {
        var wanted = "file://" + Sized;
        if (wanted == loadUrl && isAdd) yield break;
        ClearCache();
        loadUrl = wanted;
        Texture? found = null;
        if (Files.Exists(wanted)) yield return SharedPictures.Take(wanted, picture => found = picture);
        if (loadUrl != wanted || IsDestroyed) // the widget shows something else by now
        {
            if (found != null) SharedPictures.Release(wanted);
            yield break;
        }
        if (found != null)
        {
            texture.Texture = found;
            isAdd = true;
        }
        else if (mayFetch) AliyunHelper.Instance.AsyncGetObject(path!, HasCome, texture.Width, texture.Height);
        else Log.Warning($"the picture {Path.GetFileName(path)} cannot be shown");
    }

    private void HasCome(string? result)
    {
        if (IsDestroyed) return;
        ClearCache();
        Routines.Start(this, Load(mayFetch: false));
    }

    /// <summary>Looks once a second whether the widget is on screen; not all widgets in the same frame.</summary>
    protected override void OnLateStep()
    {
        if (upDateTime == 0) upDateTime = Clock.RealTime - Randomizer.Range(0.1f, 0.5f);
        if (Clock.RealTime - upDateTime <= LookEvery || Camera.ForLayer(Object.Layer) is not { } camera) return;
        upDateTime = Clock.RealTime;
        var place = camera.WorldToViewport(Transform.Position);
        var isSeen = place.X is >= -Beyond and <= 1 + Beyond && place.Y is >= -Beyond and <= 1 + Beyond;
        if (isSeen && !visible) LoadImage();
        visible = isSeen;
    }

    protected override void OnDestroy() => ClearCache();

    public void ClearCache()
    {
        if (isAdd) SharedPictures.Release(loadUrl!);
        loadUrl = null;
        isAdd = false;
    }
}
