/*
 * Turns texts, pictures, sounds, body meshes and animation clips into the bytes of a bundle entry
 * and back. Bundle reaches Make through AssetKind.Read, and BundleWriter reaches Write the same
 * way. The data carries no field names, so Make has to read exactly what Write wrote, in the same
 * order; a change to one needs the same change in the other, and bundles packed before no longer
 * fit.
 */
using System.Numerics;

namespace Lanternvale.Engine;

internal sealed class TextKind() : AssetKind<TextAsset>("text")
{
    protected override void Write(TextAsset asset, BundleOutput to) => to.Write(asset.Bytes);

    /// <summary>
    /// The entry holds nothing but the text, so its length is that of the entry. The copy keeps the
    /// asset from holding on to the whole file's array.
    /// </summary>
    protected override TextAsset Make(string name, BundleInput from) => new(name, from.All.ToArray());
}

/// <summary>Pictures are packed without loss, save for paintings.</summary>
internal sealed class TextureKind() : AssetKind<Texture>("texture")
{
    protected override void Write(Texture asset, BundleOutput to)
    {
        to.Write((byte)asset.Filter);
        to.Write(asset.Repeat);
        to.Write(asset.IsPainting ? PictureFile.EncodeJpeg(asset) : PictureFile.EncodePng(asset));
    }

    protected override Texture Make(string name, BundleInput from)
    {
        var (filter, repeat) = ((TextureFilter)from.ReadByte(), from.ReadBoolean());
        // Filter and repeat take one byte each; the picture file is the rest.
        var packed = from.All[2..];
        // In a bundle with a scene only the size is read now. The texture then keeps a slice of
        // the file's bytes, so it can still be unpacked after Close has cleared the entry.
        var texture = from.Bundle.HoldsScene ? PictureFile.DecodeLater(name, packed) : UnpackedPictures.Of(name, packed.Span);
        texture.Filter = filter;
        texture.Repeat = repeat;
        return texture;
    }
}

/// <summary>Sixteen bits a sample are enough for every ear.</summary>
internal sealed class AudioKind() : AssetKind<AudioClip>("sound")
{
    protected override void Write(AudioClip asset, BundleOutput to)
    {
        to.Write(asset.Rate);
        to.Write((byte)asset.Channels);
        // Clamping comes first, since a louder sample would not fit a short. 0.5 becomes 16383.5
        // and rounds to 16384; -1 becomes -32767.
        to.WriteRaw<short>(Array.ConvertAll(asset.Samples, sample => (short)MathF.Round(Math.Clamp(sample, -1, 1) * short.MaxValue)));
    }

    protected override AudioClip Make(string name, BundleInput from)
    {
        var (rate, channels) = (from.ReadInt32(), from.ReadByte());
        // The divisor is the factor used in Write, so 1 comes back as exactly 1.
        return new(name, Array.ConvertAll(from.ReadRaw<short>(), sample => (float)sample / short.MaxValue), rate, channels);
    }
}

internal sealed class BodyKind() : AssetKind<BodyMesh>("body")
{
    protected override void Write(BodyMesh asset, BundleOutput to)
    {
        // The vertices go out as they lie in memory, so a changed field in BodyVertex changes the
        // form of the file.
        to.WriteRaw<BodyVertex>(asset.Vertices);
        to.WriteRaw<ushort>(asset.Indices);
        to.WriteRaw<Matrix4x4>(asset.BindPoses);
    }

    protected override BodyMesh Make(string name, BundleInput from) =>
        new(name, from.ReadRaw<BodyVertex>(), from.ReadRaw<ushort>(), from.ReadRaw<Matrix4x4>());
}

internal sealed class ClipKind() : AssetKind<Clip>("clip")
{
    protected override void Write(Clip asset, BundleOutput to)
    {
        to.Write(asset.Length);
        to.Write((byte)asset.Wrap);
        to.Write7BitEncodedInt(asset.Tracks.Length);
        foreach (var track in asset.Tracks)
        {
            to.WriteName(track.Path);
            to.WriteRaw<float>(track.Times);
            to.WriteRaw<Quaternion>(track.Turns);
            to.WriteRaw<Vector3>(track.Places);
        }
        to.Write7BitEncodedInt(asset.Events.Count);
        foreach (var (time, method, number, text) in asset.Events)
        {
            to.Write(time);
            to.Write(method);
            to.Write(number);
            // The flag keeps a missing text apart from an empty one.
            to.Write(text != null);
            if (text != null) to.Write(text);
        }
    }

    protected override Clip Make(string name, BundleInput from)
    {
        var (length, wrap) = (from.ReadSingle(), (WrapMode)from.ReadByte());
        var tracks = new BoneTrack[from.Read7BitEncodedInt()];
        for (var i = 0; i < tracks.Length; i++)
            tracks[i] = new(from.ReadName(), from.ReadRaw<float>(), from.ReadRaw<Quaternion>(), from.ReadRaw<Vector3>());
        var clip = new Clip(name, length, wrap, tracks);
        for (var i = from.Read7BitEncodedInt(); i > 0; i--)
            clip.AddEvent(new(from.ReadSingle(), from.ReadString(), from.ReadInt32(), from.ReadBoolean() ? from.ReadString() : null));
        return clip;
    }
}
