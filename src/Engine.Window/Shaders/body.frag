#version 330
// Soft light: sky from above, its reflection from the ground, one sun that wraps a little around, and a rim against the background.
in vec3 worldPlace;
in vec3 worldNormal;
in vec2 texel;
in vec4 paint;
in float shine;

uniform sampler2D picture;
uniform vec4 tint;
uniform float grey;
uniform float glow;
uniform float additive;
uniform vec3 sunDirection;
uniform vec3 sunColor;
uniform vec3 skyColor;
uniform vec3 groundColor;
uniform vec3 toEye;

out vec4 result;

void main()
{
    vec3 n = normalize(worldNormal);
    float sun = max(dot(n, -sunDirection) * 0.75 + 0.25, 0);
    float rim = pow(1 - max(dot(n, toEye), 0), 3);
    vec3 light = mix(groundColor, skyColor, n.y * 0.5 + 0.5) + sunColor * sun * sun + skyColor * rim * 0.35;
    vec4 color = texture(picture, texel) * paint * tint;
    color.rgb *= mix(light, vec3(1.25), shine * glow);
    color.rgb = mix(color.rgb, vec3(dot(color.rgb, vec3(0.30, 0.59, 0.11))), grey);
    result = vec4(color.rgb, color.a * (1 - additive));
}
