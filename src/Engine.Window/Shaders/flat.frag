#version 330
// Without a graphics card every pixel pays for all branches, so what few draws need is compiled only into the SPECIAL variant.
in vec2 texel;
in vec4 paint;

uniform sampler2D picture;

out vec4 result;

#ifdef SPECIAL
in vec2 panelPlace;

uniform float grey;
uniform float plain;
uniform vec4 clipArea; // center, half size; no clipping when the half size is negative
uniform vec2 clipEdge;

void main()
{
    vec4 texels = texture(picture, texel);
    result = mix(texels, texels.aaaa, plain) * paint;
    if (clipArea.z >= 0)
    {
        vec2 inside = (clipArea.zw - abs(panelPlace - clipArea.xy)) / max(clipEdge, vec2(0.001));
        result *= clamp(min(inside.x, inside.y), 0, 1);
    }
    result.rgb = mix(result.rgb, vec3(dot(result.rgb, vec3(0.30, 0.59, 0.11))), grey);
}
#else
void main()
{
    result = texture(picture, texel) * paint;
}
#endif
